import { isLiftStatusCheckedIn, getFlightKey } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { fetchSavedBooking } from '@/services/reservations';
import { getTravellerId } from '@/services/session';

import { loadIfPossible } from '../common/loads';
import { findInStateBooking, buildRetrieval, retrieveIntoSession } from './bookingInState';
import { hasSameContents } from './compareBookings';
import { isSentInThisSession, resumePendingTransfers } from './pendingTransfers';
import {
  getSavedBooking,
  hasUnsavedContents,
  hasSavedBooking,
  isInStateBookingOutdated,
  markBookingOutdated,
} from './savedBooking';
import { findStoredBooking } from './storedBookings';
import { runExclusively } from './runExclusively';

/** Whether the next retrieval drops something that was changed and not saved. Fails when the airline does not answer. */
export async function hasChangesInState(): Promise<boolean> {
  if (!hasSavedBooking()) return false;
  return runExclusively(async () => {
    // While money is on its way there, a retrieval takes a new session and so drops nothing.
    const isSessionNeeded = await resumePendingTransfers(isSentInThisSession);
    if (isSessionNeeded) return false;
    const inState = await findInStateBooking();
    return !!inState && hasUnsavedContents(inState);
  });
}

/**
 * For whoever confirms that they leave without saving: puts the booking in state as it was last saved, behind their back.
 * Without a network, the next step or look at the trips does it.
 */
export async function discardChanges(booking: Booking): Promise<void> {
  markBookingOutdated(booking.recordLocator);
  const retrieving = runExclusively(async () => {
    if (isInStateBookingOutdated()) await retrieveIntoSession(buildRetrieval(booking));
  });
  await loadIfPossible(retrieving, undefined);
}

/**
 * For work behind the traveller's back: puts a booking in state as it was last saved, unless that drops changes which may still
 * be saved. A flow that has changed nothing yet gets its booking back with its next step.
 */
export async function retrieveInBackground(booking: Booking): Promise<Booking | undefined> {
  const traveller = getTravellerId();
  let inStateBooking: Booking | undefined;
  const retrieveUnless = (isNeeded: (inState: Booking) => boolean | Promise<boolean>) =>
    runExclusively(async () => {
      inStateBooking = await findInStateBooking();
      return inStateBooking && (await isNeeded(inStateBooking))
        ? undefined
        : retrieveIntoSession(buildRetrieval(booking));
    });
  const loaded = await retrieveUnless(mayHaveSavableChanges);
  if (loaded || !inStateBooking) return loaded;

  // After a lost answer, or since the app was closed, only the airline knows. No press waits for that in its turn.
  const { recordLocator, lastName } = buildRetrieval(inStateBooking);
  const saved = await fetchSavedBooking(recordLocator, lastName);
  if (!saved || getTravellerId() !== traveller) return undefined;
  return retrieveUnless(inState => !hasSameContents(inState, saved));
}

async function mayHaveSavableChanges(inState: Booking): Promise<boolean> {
  const isKnown = getSavedBooking(inState.recordLocator) !== undefined;
  if (isKnown && !hasUnsavedContents(inState)) return false;
  return !(await isBoardingDataOutdated(inState));
}

/**
 * Whether others have checked in or changed seats since the booking in state was retrieved, as far as the phone has heard. Then
 * its changes can no longer be saved, and boarding goes first. No question for payments: they would be held up for everybody
 * whom the airline has seated.
 */
export async function isBoardingDataOutdated(inState: Booking): Promise<boolean> {
  const newest = await findStoredBooking(inState.recordLocator);
  const saved = getSavedBooking(inState.recordLocator);
  // Not every retrieval is stored: what the phone remembers may be older.
  if (saved && Number(newest?.timetableReadAt) <= Number(saved.retrievedAt)) return false;
  const known = [inState, saved].flatMap(listBoarding);
  return listBoarding(newest).some(({ name, isCheckedIn, seats }) => {
    const knownEntries = known.filter(it => it.name === name);
    if (knownEntries.length === 0) return false; // the timetable may have moved the flight
    const hasCheckedIn = isCheckedIn && !knownEntries.some(it => it.isCheckedIn);
    const hasNewSeat = seats.some(seat => !knownEntries.some(it => it.seats.includes(seat)));
    // Without `saved`, another seat may be the traveller's own choice.
    return hasCheckedIn || (saved !== undefined && hasNewSeat);
  });
}

/** Every passenger on every flight. */
const listBoarding = (booking: Booking | undefined) =>
  (booking?.journeys ?? [])
    .flatMap(({ segments }) => segments)
    .flatMap(segment =>
      segment.passengerSegment.map(({ passengerKey, liftStatus, seats }) => ({
        name: `${getFlightKey(segment)} ${passengerKey}`,
        isCheckedIn: isLiftStatusCheckedIn(liftStatus),
        seats: seats.map(({ unitDesignator }) => unitDesignator),
      })),
    );
