import { findCheckedInPassengers } from '@/model/bookings';

import { type BookedJourney, findPassengersWithPass } from '../eligibility/boardingPassPassengers';
import type { BoardingPassDetails } from './boardingPassDetails';

/** The boarding passes that the app shows. Checked-in passengers who are left out get theirs from an agent. */
export interface ViewablePasses {
  /** One for each passenger and flight. */
  passes: BoardingPassDetails[];
  passengerCount: number;
  /** Why there are no passes any more: all passengers were checked out, or the booking no longer has the flight. */
  loss?: 'checkedOut' | 'flightGone';
}

export function selectViewablePasses(
  passes: readonly BoardingPassDetails[],
  booked: BookedJourney,
): ViewablePasses {
  const toBeSearched = passes.filter(({ isSelectee }) => isSelectee);
  const viewers = findPassengersWithPass(booked)
    .map(({ passengerKey }) => passengerKey)
    .filter(key => !toBeSearched.some(({ passengerKey }) => passengerKey === key));
  const checkedIn = findCheckedInPassengers(booked.journey.segments, booked.booking);
  const infants = checkedIn.filter(({ infant }) => infant?.name?.first);
  return {
    // An infant's pass has the key of the adult.
    passes: passes.filter(({ passengerKey }) => viewers.includes(passengerKey)),
    passengerCount: viewers.length + infants.length,
    loss: checkedIn.length > 0 ? undefined : 'checkedOut',
  };
}
