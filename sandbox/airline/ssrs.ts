import { BUNDLES } from '../data/bundles';
import { SSR_PRICES } from '../data/prices';
import { found, findPassenger, findPassengerSegment } from './find';
import type { Booking, Segment, Ssr } from './booking';
import { addFee, removeFee } from './fees';
import { newKey } from './keys';
import { takeSeat } from './seats';

export function addSsr(
  booking: Booking,
  segment: Segment,
  passengerKey: string,
  code: string,
  { isInBundle = false } = {},
): Ssr {
  const price = isInBundle ? undefined : SSR_PRICES[code];
  const ssr: Ssr = {
    ssrKey: newKey('SSR'),
    code,
    note: '',
    feeCode: price?.feeCode ?? null,
    isInBundle,
    isSaved: false,
  };
  findPassengerSegment(segment, passengerKey).ssrs.push(ssr);
  if (price) {
    addFee(findPassenger(booking, passengerKey), {
      code: price.feeCode,
      type: price.feeType,
      detail: price.detail,
      amount: price.amount,
      flightKey: segment.flightKey,
      ssrCode: code,
    });
  }
  return ssr;
}

/** Wherever in the booking it stands, with what it cost. */
export function removeSsr(booking: Booking, ssrKey: string): void {
  const holder = booking.journeys
    .flatMap(({ segments }) => segments)
    .flatMap(segment => segment.passengers.map(passenger => ({ segment, passenger })))
    .find(({ passenger }) => passenger.ssrs.some(it => it.ssrKey === ssrKey));
  const { segment, passenger } = found(holder, 'Ssr');
  const [removed] = passenger.ssrs.splice(
    passenger.ssrs.findIndex(it => it.ssrKey === ssrKey),
    1,
  );
  if (!removed?.feeCode) return;
  removeFee(findPassenger(booking, passenger.passengerKey), removed.feeCode, segment.flightKey);
}

/** A bundle is held on the segment, paid as one fee, and brings its SSRs with it. */
export function addBundle(
  booking: Booking,
  segment: Segment,
  passengerKey: string,
  code: string,
): void {
  const bundle = found(BUNDLES[code], 'Bundle');
  removeBundle(booking, segment, passengerKey);
  findPassengerSegment(segment, passengerKey).bundleCode = code;
  addFee(findPassenger(booking, passengerKey), {
    code,
    type: 'ServiceBundle',
    detail: bundle.detail,
    amount: bundle.amount,
    flightKey: segment.flightKey,
  });
  for (const ssrCode of bundle.ssrCodes) {
    addSsr(booking, segment, passengerKey, ssrCode, { isInBundle: true });
  }
  priceSeatAnew(booking, segment, passengerKey);
}

export function removeBundle(booking: Booking, segment: Segment, passengerKey: string): void {
  const passenger = findPassengerSegment(segment, passengerKey);
  if (!passenger.bundleCode) return;
  removeFee(findPassenger(booking, passengerKey), passenger.bundleCode, segment.flightKey);
  passenger.bundleCode = null;
  passenger.ssrs = passenger.ssrs.filter(({ isInBundle }) => !isInBundle);
  priceSeatAnew(booking, segment, passengerKey);
}

/** A seat may have come with the bundle. One that is paid for stays as it is. */
function priceSeatAnew(booking: Booking, segment: Segment, passengerKey: string): void {
  const { seat } = findPassengerSegment(segment, passengerKey);
  if (seat && !seat.isSaved) takeSeat(booking, segment, passengerKey, seat.designator);
}
