import { getFeesOnFlight } from '../bags/ancillarySelections';
import { FeeType } from '../codes/fees';
import type { Booking } from '../records/booking';
import type { BookingPassenger, PassengerFee } from '../records/bookingPassenger';

/** Bundle codes by passenger key. */
export type BundleChoices = Readonly<Record<string, string>>;

export const getFeesOnJourney = (
  { journeys }: Booking,
  journeyKey: string,
  { fees }: BookingPassenger,
): PassengerFee[] =>
  journeys
    .filter(journey => journey.journeyKey === journeyKey)
    .flatMap(({ segments }) => segments)
    .flatMap(segment => getFeesOnFlight(fees, segment));

export const isBundleFee = ({ type }: PassengerFee) => type === FeeType.ServiceBundle;

export const isPendingBundle = (fee: PassengerFee) => isBundleFee(fee) && fee.isConfirming === true;

/** The unsaved bundles of all passengers on a journey. */
export function getPendingBundles(booking: Booking, journeyKey: string): BundleChoices {
  const choices = booking.passengers.flatMap(passenger => {
    const fee = getFeesOnJourney(booking, journeyKey, passenger).find(isPendingBundle);
    return passenger.passengerKey && fee?.code ? [[passenger.passengerKey, fee.code]] : [];
  });
  return Object.fromEntries(choices);
}

/** Returns "added" if a passenger has a new or another bundle, or else "removed" if a passenger no longer has one. */
export function compareBundles(
  before: BundleChoices,
  after: BundleChoices,
): 'added' | 'removed' | 'same' {
  if (Object.entries(after).some(([key, code]) => before[key] !== code)) return 'added';
  return Object.keys(before).some(key => !(key in after)) ? 'removed' : 'same';
}
