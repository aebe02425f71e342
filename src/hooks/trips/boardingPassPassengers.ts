import { BrevanProductClasses, getProductIdentifierByCode } from '@/model/codes';
import { BrevanProgramLevel } from '@/model/enumerations';
import {
  findCheckedInPassengers,
  getProductClass,
  passengerCanViewBoardingPassForBasicFare,
} from '@/model/questions';
import type {
  Booking,
  BookingJourney,
  BookingPassenger,
  BusinessRulesByRecordLocator,
  UpcomingFlight,
  UserTrip,
} from '@/model/records';

import { getPassengerSegments } from './checkInWindow';

/** The checked-in passengers of a journey, by what keeps their boarding passes from being shown, if anything does. */
export interface BoardingPassPassengers {
  blockBoardingPassSsrPassengers: BookingPassenger[];
  basicFarePassengers: BookingPassenger[];
  /** They have reported an illness. */
  healthQuestionnaireYesPassengers: BookingPassenger[];
  boardingPassAvailablePassengers: BookingPassenger[];
}

const TIERS_WITH_BOARDING_PASS: readonly string[] = [
  BrevanProgramLevel.Kaddo,
  BrevanProgramLevel.Merrow,
  BrevanProgramLevel.ProdMerrow,
  BrevanProgramLevel.Zalen,
];

/** Of all passengers, or of those with the given keys. Offline there are no business rules. */
export function getBrevanBusinessRulesBoardingPassPassengers(
  upcomingFlight: UpcomingFlight | undefined,
  businessRules: BusinessRulesByRecordLocator | undefined,
  booking: Booking | undefined,
  journey: BookingJourney | undefined,
  passengerKeys?: readonly string[],
): BoardingPassPassengers {
  const sorted: BoardingPassPassengers = {
    blockBoardingPassSsrPassengers: [],
    basicFarePassengers: [],
    healthQuestionnaireYesPassengers: [],
    boardingPassAvailablePassengers: [],
  };
  if (!booking || !journey) return sorted;

  const selected = booking.passengers.filter(
    ({ passengerKey = '' }) => passengerKeys?.includes(passengerKey) ?? true,
  );
  // One traveller's tier speaks for all who travel along.
  const hasTierPrivilege = selected.some(({ program }) =>
    TIERS_WITH_BOARDING_PASS.includes(program?.levelCode ?? ''),
  );
  const hasBasicFare = getProductIdentifierByCode(getProductClass(journey)).includes(
    BrevanProductClasses.Basic,
  );
  const canSeeAll = businessRules?.result.accessRules.showUpgradeDowngrade || !hasBasicFare;

  const checkedIn = findCheckedInPassengers(journey.segments[0]?.passengerSegment ?? [], booking);
  for (const passenger of selected.filter(each => checkedIn.includes(each))) {
    const { passengerKey = '' } = passenger;
    if (isBlockedByService(upcomingFlight, booking.passengers.indexOf(passenger))) {
      sorted.blockBoardingPassSsrPassengers.push(passenger);
    } else if (hasReportedIllness(booking, journey, passengerKey)) {
      sorted.healthQuestionnaireYesPassengers.push(passenger);
    } else if (
      canSeeAll ||
      passengerCanViewBoardingPassForBasicFare(booking, hasTierPrivilege, journey, passengerKey)
    ) {
      sorted.boardingPassAvailablePassengers.push(passenger);
    } else {
      sorted.basicFarePassengers.push(passenger);
    }
  }
  return sorted;
}

function isBlockedByService(flight: UpcomingFlight | undefined, passengerNumber: number): boolean {
  const criterion = flight?.checkinCriteria?.find(
    ({ passenger }) => passenger.passengerNumber === passengerNumber,
  );
  return (
    criterion?.passengerJourneys.some(
      ({ isCheckedIn, hasBlockBoardingPassSSRs }) => isCheckedIn && hasBlockBoardingPassSSRs,
    ) ?? false
  );
}

function hasReportedIllness(
  { comments }: Booking,
  { designator }: BookingJourney,
  passengerKey: string,
): boolean {
  const answer = `COVID MOBILE QUESTIONNAIRE answered Yes. Pax:[${passengerKey}] Dep:[${designator?.origin}]`;
  return comments.some(({ text }) => text === answer);
}

/** Names the checked-in passengers whose boarding pass is not shown, and the infants on their laps. */
export function getBoardingPassMessages(
  passengersWithPass: readonly BookingPassenger[],
  trip: UserTrip | undefined,
): { somePassengersAreInelegibleForOnlineBoardPass: boolean; pendingPassengerMessage: string } {
  const keys = passengersWithPass.map(({ passengerKey }) => passengerKey);
  const passengerSegments = trip ? getPassengerSegments(trip).flat() : [];
  const pending = findCheckedInPassengers(passengerSegments, trip?.booking).filter(
    ({ passengerKey }) => !keys.includes(passengerKey),
  );
  return {
    somePassengersAreInelegibleForOnlineBoardPass: pending.length > 0,
    pendingPassengerMessage: pending.map(nameWithInfant).join(', '),
  };
}

function nameWithInfant({ name, infant }: BookingPassenger): string {
  const people = infant?.name?.first ? [name, infant.name] : [name];
  return people.map(person => [person?.first, person?.last].filter(Boolean).join(' ')).join(' + ');
}
