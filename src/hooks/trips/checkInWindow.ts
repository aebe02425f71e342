import { addTimespan, convertStringOffsetToTimespan, negateTimespan } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { isLiftStatusCheckedIn } from '@/model/questions';
import type {
  BookingCheckinSettings,
  BookingSegmentPassengerSegment,
  JourneyRules,
  UserTrip,
} from '@/model/records';
import { clock } from '@/platform/clock';

type PassengerSegment = Pick<BookingSegmentPassengerSegment, 'liftStatus'>;

const isCheckedIn = ({ liftStatus }: PassengerSegment) => isLiftStatusCheckedIn(liftStatus);

/** Whether all passengers are checked in on all segments, or else whether anybody is on any. One list a segment. */
export function checkPassengersHaveCheckedIn(
  segments: readonly (readonly PassengerSegment[])[],
  all = true,
): boolean {
  return all
    ? segments.every(passengers => passengers.length > 0 && passengers.every(isCheckedIn))
    : segments.some(passengers => passengers.some(isCheckedIn));
}

const OPENS_BEFORE_DEPARTURE = '1.00:00:00';
const CLOSES_BEFORE_DEPARTURE = '00:01:00';

/** The whole seconds until check-in opens, or closes; 0 from then on. */
export function getSecondsUntilCheckin(
  settings: BookingCheckinSettings | undefined,
  departure: Date,
  isClosing = false,
  now = clock.now(),
): number {
  const offset = isClosing
    ? settings?.checkedInCloseOffset || CLOSES_BEFORE_DEPARTURE
    : settings?.checkedInOpenOffset || OPENS_BEFORE_DEPARTURE;
  const moment = addTimespan(departure, negateTimespan(convertStringOffsetToTimespan(offset)));
  return Math.max(0, Math.trunc((moment.getTime() - now.getTime()) / 1000));
}

/** Whether the time for checking in has come and somebody is left to do it. */
export function getIsBookingAvailableForCheckin(
  trip: UserTrip | undefined,
  status: FlightStatus | undefined,
  settings: BookingCheckinSettings | undefined,
  now = clock.now(),
): boolean {
  if (!trip) return false;
  const isFlying = status === FlightStatus.OnTime || status === FlightStatus.Delayed;
  return (
    isFlying &&
    !checkPassengersHaveCheckedIn(getPassengerSegments(trip)) &&
    getSecondsUntilCheckin(settings, trip.utcDeparture, false, now) === 0 &&
    getSecondsUntilCheckin(settings, trip.utcDeparture, true, now) > 0
  );
}

/** One list for each segment of the trip's own journey. */
export const getPassengerSegments = ({ journey }: Pick<UserTrip, 'journey'>) =>
  journey.segments.map(({ passengerSegment }) => passengerSegment);

/** Whether the airline checks passengers of the journey in at all. */
export function getCheckinEnabled(
  status: FlightStatus | undefined,
  rules: JourneyRules | undefined,
): boolean {
  if (status === FlightStatus.Cancelled || status === FlightStatus.OtherAirline) return false;
  const isSharedWithOthers = rules?.isCodeShare || rules?.isInterline;
  return !isSharedWithOthers || rules.isQBTicketed || rules.firstFlightIsQB;
}
