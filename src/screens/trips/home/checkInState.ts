import type { JourneyInformation } from '@/hooks/trips';
import { FlightStatus } from '@/model/enumerations';
import type { CheckInNotOpenTime } from '@/widgets/trips';

/** What of a journey decides about its check-in and its boarding passes. */
export type JourneyFacts = Pick<
  JourneyInformation,
  | 'status'
  | 'brevanBusinessRulesCanCheckIn'
  | 'brevanBusinessRulesCanViewBoardingPass'
  | 'isBoardingPassReady'
  | 'isPastCutOff'
  | 'isFlyingIn24Hours'
  | 'secondsUntilCheckin'
  | 'secondsUntilDeparture'
  | 'daysUntilDeparture'
>;

/** What the card says and offers besides the flights themselves. */
export function getGeneralCardData(journey: JourneyFacts, isActionRequired: boolean) {
  const buttons = getCheckInBoardingPassValues(journey, isActionRequired);
  const showCheckInNotOpenYet =
    !isActionRequired && !buttons.showCheckIn && !buttons.showBoardingPass;
  return {
    ...buttons,
    status: journey.status,
    isCancelled: journey.status === FlightStatus.Cancelled,
    checkInNotOpenTime: showCheckInNotOpenYet ? getCheckInNotOpenTime(journey) : undefined,
    showDepartingIcon: journey.daysUntilDeparture >= 3,
  };
}

const NOTHING = {
  showCheckIn: false,
  canCheckIn: false,
  showBoardingPass: false,
  canViewBoardingPass: false,
};

export function getCheckInBoardingPassValues(journey: JourneyFacts, isActionRequired: boolean) {
  if (isActionRequired) return NOTHING;
  const isActive = isTripActive(journey.status);
  const checkIn = getCheckInStatus(journey);
  const canCheckIn =
    journey.brevanBusinessRulesCanCheckIn ||
    (checkIn === 'open' && journey.secondsUntilCheckin > 0);
  return {
    showCheckIn: checkIn !== 'none',
    canCheckIn: checkIn !== 'none' && isActive && canCheckIn,
    showBoardingPass: journey.isBoardingPassReady,
    canViewBoardingPass: isActive && journey.brevanBusinessRulesCanViewBoardingPass,
  };
}

export function getCheckInStatus({
  isBoardingPassReady,
  isFlyingIn24Hours,
  isPastCutOff,
  secondsUntilDeparture,
}: JourneyFacts): 'open' | 'closed' | 'none' {
  if (isBoardingPassReady) return 'none';
  if (isFlyingIn24Hours && !isPastCutOff) return 'open';
  return isPastCutOff || secondsUntilDeparture < 0 ? 'closed' : 'none';
}

const INACTIVE: readonly (FlightStatus | undefined)[] = [
  FlightStatus.Cancelled,
  FlightStatus.Completed,
  FlightStatus.OtherAirline,
];

/** Whether the traveller can still fly on it, with this airline. */
export const isTripActive = (status: FlightStatus | undefined) => !INACTIVE.includes(status);

/** Nothing in the last day, when check-in is open. */
export function getCheckInNotOpenTime({
  secondsUntilDeparture,
  secondsUntilCheckin,
  daysUntilDeparture,
}: JourneyFacts): CheckInNotOpenTime | undefined {
  const hoursUntilDeparture = Math.floor(secondsUntilDeparture / 3600);
  if (hoursUntilDeparture >= 72) return { time: daysUntilDeparture };
  if (hoursUntilDeparture > 48) return { days: daysUntilDeparture - 1, hours: 0 };
  if (hoursUntilDeparture < 24) return undefined;
  const hoursUntilCheckin = Math.max(1, Math.floor(secondsUntilCheckin / 3600));
  return hoursUntilCheckin < 24 ? { days: 0, hours: hoursUntilCheckin } : { days: 1, hours: 0 };
}
