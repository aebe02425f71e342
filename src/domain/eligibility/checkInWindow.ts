import { areAllPassengersCheckedIn } from '@/model/bookings';
import { addTimespan, convertStringOffsetToTimespan, negateTimespan } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import type { BookingCheckinSettings, JourneyRules, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';

// Used only if the airline's settings are missing. The airline's settings normally close check-in much earlier.
const OPENS_BEFORE_DEPARTURE = '1.00:00:00';
const CLOSES_BEFORE_DEPARTURE = '00:01:00';

/** Seconds until check-in opens, rounded down. 0 once it is open. */
export const getSecondsUntilCheckin = (
  settings: BookingCheckinSettings | undefined,
  departure: Date,
  now = clock.now(),
): number =>
  getSecondsUntil(departure, settings?.checkedInOpenOffset || OPENS_BEFORE_DEPARTURE, now);

const getSecondsUntilClosing = (
  settings: BookingCheckinSettings | undefined,
  departure: Date,
  now: Date,
): number =>
  getSecondsUntil(departure, settings?.checkedInCloseOffset || CLOSES_BEFORE_DEPARTURE, now);

function getSecondsUntil(departure: Date, offset: string, now: Date): number {
  const moment = addTimespan(departure, negateTimespan(convertStringOffsetToTimespan(offset)));
  return Math.max(0, Math.trunc((moment.getTime() - now.getTime()) / 1000));
}

/** Whether check-in is open and not all passengers are checked in. False unless the flight is on time or delayed. */
export function getIsBookingAvailableForCheckin(
  { journey, utcDeparture }: UserTrip,
  status: FlightStatus | undefined,
  settings: BookingCheckinSettings | undefined,
  now = clock.now(),
): boolean {
  const isFlying = status === FlightStatus.OnTime || status === FlightStatus.Delayed;
  return (
    isFlying &&
    !areAllPassengersCheckedIn(journey.segments) &&
    getSecondsUntilCheckin(settings, utcDeparture, now) === 0 &&
    getSecondsUntilClosing(settings, utcDeparture, now) > 0
  );
}

/** Whether this airline handles the check-in for the journey, and not a partner. False if the flight is cancelled. */
export function getCheckinEnabled(
  status: FlightStatus | undefined,
  rules: JourneyRules | undefined,
): boolean {
  if (status === FlightStatus.Cancelled || status === FlightStatus.OtherAirline) return false;
  const isSharedWithOthers = rules?.isCodeShare || rules?.isInterline;
  return !isSharedWithOthers || rules.isQBTicketed || rules.firstFlightIsQB;
}
