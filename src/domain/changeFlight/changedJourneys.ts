import { findJourney } from '@/model/bookings';
import { ChangeOptionEnum, FlightStatus } from '@/model/enumerations';
import type { Booking, BookingJourney } from '@/model/records';
import { arraySum } from '@/model/utilities';

/** A journey of the saved booking, and the one that replaces it. A journey that stays or is cancelled is in both fields. */
export interface ChangedJourney {
  original: BookingJourney;
  journey: BookingJourney;
  /** Undefined if the journey stays. */
  status?: FlightStatus.Pending | FlightStatus.Cancelling;
}

interface FlightChange {
  /** The session's booking. */
  booking: Booking;
  originalBooking: Booking;
  /** By journey key of the original booking. */
  options: Readonly<Record<string, ChangeOptionEnum>>;
}

/** What happens to each journey. Undefined if the session's booking does not have the changes. */
export function listChangedJourneys(change: FlightChange): ChangedJourney[] | undefined {
  const { booking, originalBooking, options } = change;
  const newJourneys = listNewJourneys(booking, originalBooking);
  const changed: ChangedJourney[] = [];
  for (const original of originalBooking.journeys) {
    const { journeyKey = '' } = original;
    const inState = findJourney(booking, journeyKey);
    if (options[journeyKey] === ChangeOptionEnum.Cancel) {
      if (inState) return undefined;
      changed.push({ original, journey: original, status: FlightStatus.Cancelling });
    } else if (options[journeyKey] === ChangeOptionEnum.Change) {
      const journey = newJourneys.shift(); // new journeys keep the order of the replaced ones
      if (!journey) return undefined;
      changed.push({ original, journey, status: FlightStatus.Pending });
    } else if (inState) {
      changed.push({ original, journey: inState });
    }
  }
  return changed;
}

/**
 * New journeys are marked with `isConfirming` until they are saved. After a declined card, they are saved but still unpaid. So
 * this also compares the keys.
 */
function listNewJourneys({ journeys }: Booking, originalBooking: Booking): BookingJourney[] {
  const originalKeys = originalBooking.journeys.map(({ journeyKey }) => journeyKey);
  return journeys.filter(
    ({ journeyKey, segments }) =>
      !originalKeys.includes(journeyKey) || segments.some(({ isConfirming }) => isConfirming),
  );
}

/** Whether a passenger has lost a seat. The new flight may have another aircraft, or the seat may be taken there. */
export const isAnySeatMissing = (changed: readonly ChangedJourney[]): boolean =>
  changed.some(
    ({ original, journey }) =>
      countSeats(journey) < countSeats(original) &&
      listPassengerSegments(journey).some(({ seats }) => seats.length === 0),
  );

const countSeats = (journey: BookingJourney): number =>
  arraySum(listPassengerSegments(journey), ({ seats }) => seats.length);

/** One for each passenger on each flight. */
const listPassengerSegments = ({ segments }: BookingJourney) =>
  segments.flatMap(({ passengerSegment }) => passengerSegment);

/**
 * The booking with which the prices of new seats are compared. It contains no cancelled flights, because their seats are refunded
 * and must not make other seats cheaper. Journeys are matched by position, because an earlier unpaid change may have replaced
 * them.
 */
export const omitCancelledJourneys = (
  settledBooking: Booking,
  { originalBooking, options }: Pick<FlightChange, 'originalBooking' | 'options'>,
): Booking => ({
  ...settledBooking,
  journeys: settledBooking.journeys.filter((_journey, place) => {
    const { journeyKey = '' } = originalBooking.journeys[place] ?? {};
    return options[journeyKey] !== ChangeOptionEnum.Cancel;
  }),
});
