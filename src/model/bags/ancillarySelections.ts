import { OTHER_FEE_CODES, TAX_FEE_CODES } from '../codes/fees';
import { ALL_BAG_SSR_CODES } from '../codes/ssrs';
import type { BookingSnapshot } from '../questions/bookingSnapshot';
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
  { booking, snapshot, journeyKey }: JourneyOfBooking,
  passengerKey: string | undefined,
): PassengerSegmentAncillary {
  const { committedSnapshot } = snapshot;
  const journey = booking.journeys.find(it => it.journeyKey === journeyKey);
  const original = getOriginalJourney(booking, committedSnapshot, journeyKey);
  const purchased = getBags(committedSnapshot, original, passengerKey);
  const purchasedCodes = purchased.map(({ code }) => code);
  return {
    purchasedAncillarySelections: purchased,
    ancillarySelections: getBags(booking, journey, passengerKey).filter(
      ({ code }) => !purchasedCodes.includes(code),
    ),
  };
}

/** The journey as it was last saved, or the one in whose place it has come since. */
function getOriginalJourney({ journeys }: Booking, committed: Booking, journeyKey: string) {
  const isWanted = (journey: BookingJourney) => journey.journeyKey === journeyKey;
  const place = Math.max(0, journeys.findIndex(isWanted));
  return (
    committed.journeys.find(isWanted) ?? committed.journeys[place] ?? committed.journeys.at(-1)
  );
}

/** Bags go along on every flight of a journey. The first one tells of them all, and has their fees. */
function getBags(
  { passengers }: Booking,
  journey: BookingJourney | undefined,
  passengerKey: string | undefined,
): AncillarySelection[] {
  const segment = journey?.segments[0];
  const ssrs = segment?.passengerSegment.find(it => it.passengerKey === passengerKey)?.ssrs ?? [];
  const passenger = passengers.find(it => it.passengerKey === passengerKey);
  const fees = getFeesOnFlight(passenger?.fees ?? [], segment);
  return ssrs
    .filter(({ ssrCode = '' }) => ALL_BAG_SSR_CODES.includes(ssrCode))
    .map(({ ssrCode: code = '', inBundle = false, note, feeCode }) => ({
      code,
      inBundle,
      note,
      ...getPrice(fees.filter(fee => fee.code === feeCode)),
    }));
}

export const getFeesOnFlight = (fees: readonly PassengerFee[], segment?: BookingSegment) =>
  fees.filter(
    ({ flightReference }) => flightReference && flightReference === segment?.flightReference,
  );

function getPrice(fees: readonly PassengerFee[]) {
  const price = { pricePerItem: 0, taxPerItem: 0, feePerItem: 0 };
  for (const { code = '', amount = 0 } of fees.flatMap(({ serviceCharges }) => serviceCharges)) {
    if (TAX_FEE_CODES.includes(code)) price.taxPerItem += amount;
    else if (OTHER_FEE_CODES.includes(code)) price.feePerItem += amount;
    else price.pricePerItem += amount;
  }
  return price;
}
