import { getHomeCheckInBoardingPassValues, type HomeTrip } from '@/domain/eligibility';
import { FlightStatus } from '@/model/enumerations';
import type { CheckInNotOpenTime } from '@/widgets/trips';

/** The facts about a journey that decide what its card offers. */
export interface JourneyFacts extends HomeTrip {
  daysUntilDeparture: number;
}

/** The status and the buttons of a card, and the time until check-in opens. */
export function getGeneralCardData(journey: JourneyFacts, isActionRequired: boolean) {
  const buttons = isActionRequired ? NO_BUTTONS : getHomeCheckInBoardingPassValues(journey);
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

const NO_BUTTONS = {
  showCheckIn: false,
  canCheckIn: false,
  showBoardingPass: false,
  canViewBoardingPass: false,
};

/**
 * The time until check-in opens. Three days or more before the departure, this is the number of days until the departure instead.
 * Undefined in the last 24 hours, because check-in has then opened.
 */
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
