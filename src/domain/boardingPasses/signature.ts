import { isTravelingFromUS, isTravelingToCA } from '@/model/bookings';
import type { BoardingPass, BookingJourney } from '@/model/records';
import { barcodeSigningEndpoints } from '@/services/airline';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { read } from '../common/requests';
import { fetchStation } from '../reference/stations';

/**
 * Adds the signature that security in the United States requires on passes for trips from there to Canada. If signing fails, the
 * error is logged and the stored signature is used, provided that it belongs to the same barcode. Even an unsigned pass is better
 * than none.
 */
export async function signIfNeeded(
  pass: BoardingPass,
  journey: BookingJourney,
  stored: readonly BoardingPass[],
): Promise<BoardingPass> {
  const { barcode } = pass.passenger;
  if (!barcode) return pass;
  const signedBarcode = await signForJourney(barcode, journey).catch((error: unknown) => {
    logger.log(convertErrorToLoggerEvent('signBoardingPass', error));
    return stored.find(({ passenger }) => passenger.barcode === barcode)?.passenger.signedBarcode;
  });
  return { ...pass, passenger: { ...pass.passenger, signedBarcode } };
}

async function signForJourney(
  barcode: string,
  journey: BookingJourney,
): Promise<string | undefined> {
  return (await leadsFromUSToCanada(journey)) ? fetchSignBoardingPass(barcode) : undefined;
}

async function leadsFromUSToCanada({ segments, designator }: BookingJourney): Promise<boolean> {
  if (!segments.some(({ international }) => international)) return false;
  const { origin = '', destination = '' } = designator ?? {};
  const [from, to] = await Promise.all([fetchStation(origin), fetchStation(destination)]);
  return isTravelingFromUS(true, from) && isTravelingToCA(true, to);
}

async function fetchSignBoardingPass(barcode: string): Promise<string> {
  const signed = await read(barcodeSigningEndpoints.getSignBoardingPass, barcode);
  // The response may be something else, such as the login page of a hotspot.
  const isPageOrRecord = /^\s*[<{]/.test(signed);
  if (!signed || isPageOrRecord) throw new Error('The answer is no signed barcode');
  return signed;
}
