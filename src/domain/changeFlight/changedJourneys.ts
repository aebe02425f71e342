import { ChangeOptionEnum, FlightStatus } from '@/model/enumerations';
import { findJourney } from '@/model/bookings';
import type { Booking, BookingJourney } from '@/model/records';
import { arraySum } from '@/model/utilities';

/** A journey of the booking as it was saved, and what stands in its place: itself, also when it is cancelled, or a new one. */
export interface ChangedJourney {
  original: BookingJourney;
  journey: BookingJourney;
  /** Otherwise it flies as it stood before. */
  status?: FlightStatus.Pending | FlightStatus.Cancelling;
}

interface FlightChange {
  /** As it is in state. */
  booking: Booking;
  originalBooking: Booking;
  /** By journey key of the original booking. */
  options: Readonly<Record<string, ChangeOptionEnum>>;
}

/** What has become of each journey; nothing when the booking in state is without the changes. */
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
      const journey = newJourneys.shift(); // they keep their order
      if (!journey) return undefined;
      changed.push({ original, journey, status: FlightStatus.Pending });
    } else if (inState) {
      changed.push({ original, journey: inState });
    }
  }
  return changed;
}

/** They are being confirmed, until a payment is tried: a card that is declined leaves them saved. */
function listNewJourneys({ journeys }: Booking, originalBooking: Booking): BookingJourney[] {
  const originalKeys = originalBooking.journeys.map(({ journeyKey }) => journeyKey);
  return journeys.filter(
    ({ journeyKey, segments }) =>
      !originalKeys.includes(journeyKey) || segments.some(({ isConfirming }) => isConfirming),
  );
}

/** Whether somebody who had a seat stands: the new flights may be in other aircraft, or a stranger sits there. */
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
 * What new seats are compared with: those of cancelled flights are given back, and take nothing off the price of others. The
 * flights are known by their places: an earlier change that is not paid yet has put other ones there.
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
