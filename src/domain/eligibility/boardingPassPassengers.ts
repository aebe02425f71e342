import {
  findCheckedInPassengers,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getConnectedJourneys,
} from '@/model/bookings';
import { BrevanProductClasses } from '@/model/codes';
import { BrevanProgramLevel, getBrevanProgramLevel } from '@/model/enumerations';
import type {
  Booking,
  BookingJourney,
  BookingPassenger,
  BusinessRulesByRecordLocator,
  UserTrip,
} from '@/model/records';

import { getBusinessRule, getJourneyProductIdentifier } from '../trips/journeySegments';
import { isOnBasicFare, passengerCanViewBoardingPassForBasicFare } from './basicFare';

export interface BookedJourney {
  /** Shows who has paid for which extras, so this booking must not contain unsaved extras. */
  booking: Booking;
  journey: BookingJourney;
  /** Only the rules show who needs an agent because of a booked service. Undefined offline. */
  businessRules?: BusinessRulesByRecordLocator;
}

/**
 * The passengers who are checked in for a journey's first flight: those whose boarding pass can be shown, and all others, grouped
 * by the reason why it is not shown.
 */
interface BoardingPassPassengers {
  blockBoardingPassSsrPassengers: BookingPassenger[];
  basicFarePassengers: BookingPassenger[];
  /** Passengers who have reported an illness. */
  healthQuestionnaireYesPassengers: BookingPassenger[];
  boardingPassAvailablePassengers: BookingPassenger[];
}

/**
 * Groups the passengers for the trip cards, the booking details and the end of a check-in. Includes all checked-in passengers, or
 * only those with the given keys.
 */
export const getBrevanBusinessRulesBoardingPassPassengers = (
  booked: BookedJourney,
  passengerKeys?: readonly string[],
): BoardingPassPassengers =>
  groupPassengers(
    booked,
    // On these screens, the restrictions of a Basic fare end after a move to another cabin.
    isOnBasicFare(booked.journey) && !booked.businessRules?.result.accessRules.showUpgradeDowngrade,
    passengerKeys,
  );

/**
 * The passengers whose passes the boarding pass screen shows. May include passengers whom security wants to search, because only
 * the passes themselves show that.
 */
export function findPassengersWithPass(booked: BookedJourney): BookingPassenger[] {
  const { booking, journey, businessRules } = booked;
  const identifier = getJourneyProductIdentifier(booking, journey, businessRules);
  // On this screen, a discounted Basic fare has no restrictions. After a move to another cabin, a Basic fare usually still has
  // them.
  const isBasicFareRestricted = isOnBasicFare(journey) && identifier === BrevanProductClasses.Basic;
  return groupPassengers(booked, isBasicFareRestricted).boardingPassAvailablePassengers;
}

/**
 * Whether the boarding pass screen opens after a check-in. False if a selected passenger has to see an agent because of a Basic
 * fare or, if the airline's rules say so, because of a booked service.
 */
export function canShowPassesAfterCheckIn(
  booked: BookedJourney,
  passengerKeys: readonly string[],
): boolean {
  const { booking, journey, businessRules } = booked;
  const { basicFarePassengers } = groupPassengers({ booking, journey }, isOnBasicFare(journey));
  const rules = getBusinessRule(booking, journey, businessRules);
  const hasToSeeAgent = (passenger: BookingPassenger) =>
    basicFarePassengers.includes(passenger) ||
    (rules?.showBoardingPassCheckIn &&
      findCheckInCriteria(booked, passenger).some(it => it.hasBlockBoardingPassSSRs));
  return !booking.passengers.some(
    passenger => passengerKeys.includes(passenger.passengerKey ?? '') && hasToSeeAgent(passenger),
  );
}

function groupPassengers(
  booked: BookedJourney,
  isBasicFareRestricted: boolean,
  passengerKeys?: readonly string[],
): BoardingPassPassengers {
  const { booking, journey } = booked;
  const sorted: BoardingPassPassengers = {
    blockBoardingPassSsrPassengers: [],
    basicFarePassengers: [],
    healthQuestionnaireYesPassengers: [],
    boardingPassAvailablePassengers: [],
  };
  const selected = booking.passengers.filter(
    ({ passengerKey = '' }) => passengerKeys?.includes(passengerKey) ?? true,
  );
  // The highest tier among the passengers counts for all of them.
  const hasTierPrivilege = selected.some(({ program }) =>
    TIERS_WITH_BOARDING_PASS.includes(getBrevanProgramLevel(program?.levelCode)),
  );
  const checkedIn = findCheckedInPassengers(journey.segments.slice(0, 1), booking);
  for (const passenger of selected.filter(each => checkedIn.includes(each))) {
    const { passengerKey = '' } = passenger;
    const isBlocked = findCheckInCriteria(booked, passenger).some(
      ({ isCheckedIn, hasBlockBoardingPassSSRs }) => isCheckedIn && hasBlockBoardingPassSSRs,
    );
    if (isBlocked) {
      sorted.blockBoardingPassSsrPassengers.push(passenger);
    } else if (hasReportedIllness(booking, journey, passengerKey)) {
      sorted.healthQuestionnaireYesPassengers.push(passenger);
    } else if (
      isBasicFareRestricted &&
      !passengerCanViewBoardingPassForBasicFare(booking, hasTierPrivilege, journey, passengerKey)
    ) {
      sorted.basicFarePassengers.push(passenger);
    } else {
      sorted.boardingPassAvailablePassengers.push(passenger);
    }
  }
  return sorted;
}

const TIERS_WITH_BOARDING_PASS: readonly BrevanProgramLevel[] = [
  BrevanProgramLevel.Kaddo,
  BrevanProgramLevel.Merrow,
  BrevanProgramLevel.Zalen,
];

/** For each flight, whether the passenger can check in, and whether they need an agent because of a booked service. */
function findCheckInCriteria(
  { booking, journey: { journeyKey = '' }, businessRules }: BookedJourney,
  passenger: BookingPassenger,
) {
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(businessRules, booking, journeyKey);
  const criterion = flight?.checkinCriteria?.find(
    it => it.passenger.passengerNumber === booking.passengers.indexOf(passenger),
  );
  return criterion?.passengerJourneys ?? [];
}

/** If the trip begins with another airline's flight, a report for its first station counts, too. */
function hasReportedIllness(
  { comments, journeys }: Booking,
  { journeyKey = '', designator }: BookingJourney,
  passengerKey: string,
): boolean {
  const [first] = getConnectedJourneys(journeys, journeyKey);
  const answers = [designator?.origin, first?.designator?.origin].map(
    station => `COVID MOBILE QUESTIONNAIRE answered Yes. Pax:[${passengerKey}] Dep:[${station}]`,
  );
  return comments.some(({ text = '' }) => answers.includes(text));
}

/** Names the checked-in passengers whose boarding pass is not shown, and the infants on their laps. */
export function getBoardingPassMessages(
  passengersWithPass: readonly BookingPassenger[],
  { booking, journey }: Pick<UserTrip, 'booking' | 'journey'>,
): { somePassengersAreInelegibleForOnlineBoardPass: boolean; pendingPassengerMessage: string } {
  const pending = findCheckedInPassengers(journey.segments, booking).filter(
    passenger => !passengersWithPass.includes(passenger),
  );
  return {
    somePassengersAreInelegibleForOnlineBoardPass: pending.length > 0,
    pendingPassengerMessage: pending.map(formatNameWithInfant).join(', '),
  };
}

export function formatNameWithInfant({ name, infant }: BookingPassenger): string {
  const people = infant?.name?.first ? [name, infant.name] : [name];
  return people.map(person => [person?.first, person?.last].filter(Boolean).join(' ')).join(' + ');
}
