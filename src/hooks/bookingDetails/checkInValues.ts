import { BagBundleFeeCode } from '@/model/codes';
import { FareType, FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

import type { CheckInFacts } from '../trips/checkInFacts';

interface ShownTrip extends CheckInFacts {
  trip: UserTrip;
  fareType: FareType;
  status: FlightStatus | undefined;
  isNetworkConnected: boolean | undefined;
}

/** Which buttons for check-in and boarding passes a trip has, and which of them can be pressed. */
export function getCheckInBoardingPassValues({
  trip,
  fareType,
  status,
  isNetworkConnected,
  ...facts
}: ShownTrip) {
  const isTakingPassengers = status === undefined || !FLIGHTS_WITHOUT_CHECK_IN.includes(status);
  return {
    showCheckIn: facts.isFlyingIn24Hours && !facts.allPassengersCheckedIn,
    canCheckIn: facts.isAvailableForCheckin && isTakingPassengers && isNetworkConnected === true,
    showBoardingPass: facts.boardingPassAvailable,
    // At the gate there may be no network. The phone keeps the passes.
    canViewBoardingPass: facts.brevanBusinessRulesCanViewBoardingPass && isTakingPassengers,
    missingSomeCheckIns: facts.boardingPassAvailable && !facts.allPassengersCheckedIn,
    pendingBoardingPassUsers: facts.pendingPassengerMessage,
    somePassengersAreInelegibleForOnlineBoardPass:
      facts.somePassengersAreInelegibleForOnlineBoardPass,
    anyPassengerHasUnpaidDodudIruvova:
      fareType === FareType.Basic && owesSomebodyDodudIruvova(trip),
  };
}

const FLIGHTS_WITHOUT_CHECK_IN: readonly FlightStatus[] = [
  FlightStatus.Cancelled,
  FlightStatus.Completed,
  FlightStatus.OtherAirline,
];

/** On a Basic fare, there is no boarding pass in the app without a paid carry-on bag. */
function owesSomebodyDodudIruvova({ booking, journey }: UserTrip): boolean {
  const flight = journey.segments[0]?.flightReference;
  return booking.passengers.some(({ fees }) =>
    fees.some(
      ({ code, flightReference, isConfirmed }) =>
        code === BagBundleFeeCode.BasicBundle &&
        flightReference === flight &&
        isConfirmed === false,
    ),
  );
}
