import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import { pairJourneys } from '../cart/journeyPairs';
import { ALL_BAG_SSR_CODES } from '../codes/ssrs';
import type { Booking } from '../records/booking';
import type { BookingJourney, BookingSegment } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import type { AncillarySelection, PassengerSegmentAncillary } from '../records/passengerBags';

export interface JourneyOfBooking {
  booking: Booking;
  snapshot: BookingSnapshot;
  journeyKey: string;
}

/** The bags that a passenger had on a journey when the booking was last saved, and those added since. */
export function getPassengerSegmentAncillary(
  request: JourneyOfBooking,
  passengerKey: string | undefined,
): PassengerSegmentAncillary {
  const { booking, journeyKey } = request;
  const journey = booking.journeys.find(it => it.journeyKey === journeyKey);
  const purchased = getBags(getOriginalJourney(request), passengerKey);
  const purchasedCodes = purchased.map(({ code }) => code);
  return {
    purchasedAncillarySelections: purchased,
    ancillarySelections: getBags(journey, passengerKey).filter(
      ({ code }) => !purchasedCodes.includes(code),
    ),
  };
}

/** The saved version of the journey, or the saved journey that it replaces. */
const getOriginalJourney = ({ booking, snapshot, journeyKey }: JourneyOfBooking) =>
  snapshot.committedSnapshot.journeys.find(it => it.journeyKey === journeyKey) ??
  pairJourneys(booking, snapshot).find(({ journey }) => journey?.journeyKey === journeyKey)
    ?.committedJourney;

/** Only reads the first flight, because bags are booked for all flights of a journey. */
function getBags(
  journey: BookingJourney | undefined,
  passengerKey: string | undefined,
): AncillarySelection[] {
  const [segment] = journey?.segments ?? [];
  const ssrs = segment?.passengerSegment.find(it => it.passengerKey === passengerKey)?.ssrs ?? [];
  return ssrs
    .filter(({ ssrCode = '' }) => ALL_BAG_SSR_CODES.includes(ssrCode))
    .map(({ ssrCode: code = '', inBundle = false, ssrKey, note }) => ({
      code,
      inBundle,
      ssrKey,
      note,
    }));
}

export const getFeesOnFlight = (fees: readonly PassengerFee[], segment?: BookingSegment) =>
  fees.filter(
    ({ flightReference }) => flightReference && flightReference === segment?.flightReference,
  );
