import { BagBundleFeeCode } from '@/model/codes';
import { FareType, FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

import type { CheckInFacts } from './checkInFacts';

/** The buttons for check-in and boarding passes. A button can be shown but disabled. */
interface CheckInButtons {
  showCheckIn: boolean;
  canCheckIn: boolean;
  showBoardingPass: boolean;
  canViewBoardingPass: boolean;
}

export interface HomeTrip extends Pick<
  CheckInFacts,
  | 'brevanBusinessRulesCanCheckIn'
  | 'brevanBusinessRulesCanViewBoardingPass'
  | 'isBoardingPassReady'
  | 'isPastCutOff'
  | 'isFlyingIn24Hours'
  | 'secondsUntilCheckin'
> {
  status?: FlightStatus;
  secondsUntilDeparture: number;
}

/** For the cards on Home. They offer check-in until a passenger has checked in, and then the boarding passes. */
export function getHomeCheckInBoardingPassValues(trip: HomeTrip): CheckInButtons {
  const { isPastCutOff, isBoardingPassReady } = trip;
  const isActive = isTripActive(trip.status);
  const isOpen = trip.isFlyingIn24Hours && !isPastCutOff;
  const isClosed = isPastCutOff || trip.secondsUntilDeparture < 0;
  const showCheckIn = !isBoardingPassReady && (isOpen || isClosed);
  const canCheckIn = trip.brevanBusinessRulesCanCheckIn || (isOpen && trip.secondsUntilCheckin > 0);
  return {
    showCheckIn,
    canCheckIn: showCheckIn && isActive && canCheckIn,
    showBoardingPass: isBoardingPassReady,
    canViewBoardingPass: isActive && trip.brevanBusinessRulesCanViewBoardingPass,
  };
}

interface ShownTrip extends CheckInFacts {
  trip: UserTrip;
  fareType: FareType;
  status: FlightStatus | undefined;
  isNetworkConnected: boolean | undefined;
}

/** For the booking details. They still offer check-in if only some passengers have checked in. */
export function getCheckInBoardingPassValues({
  trip,
  fareType,
  status,
  isNetworkConnected,
  ...facts
}: ShownTrip) {
  const isActive = isTripActive(status);
  const buttons: CheckInButtons = {
    showCheckIn: facts.isFlyingIn24Hours && !facts.allPassengersCheckedIn,
    canCheckIn: facts.isAvailableForCheckin && isActive && isNetworkConnected === true,
    showBoardingPass: facts.boardingPassAvailable,
    // Does not need a network, because the passes are stored on the phone.
    canViewBoardingPass: facts.brevanBusinessRulesCanViewBoardingPass && isActive,
  };
  return {
    ...buttons,
    missingSomeCheckIns: facts.boardingPassAvailable && !facts.allPassengersCheckedIn,
    pendingBoardingPassUsers: facts.pendingPassengerMessage,
    somePassengersAreInelegibleForOnlineBoardPass:
      facts.somePassengersAreInelegibleForOnlineBoardPass,
    anyPassengerHasUnpaidDodudIruvova: fareType === FareType.Basic && hasUnpaidDodudIruvova(trip),
  };
}

const INACTIVE: readonly (FlightStatus | undefined)[] = [
  FlightStatus.Cancelled,
  FlightStatus.Completed,
  FlightStatus.OtherAirline,
];

/** False for a flight that is cancelled or over, or that another airline operates. */
export const isTripActive = (status: FlightStatus | undefined) => !INACTIVE.includes(status);

/** On a Basic fare, an unpaid carry-on bag can be the reason why the app shows no boarding pass. */
function hasUnpaidDodudIruvova({ booking, journey }: UserTrip): boolean {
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
