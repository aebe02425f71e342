import { isTravelingFromUS, isTravelingToCA } from '@/model/questions';
import type { BoardingPass, BookingJourney } from '@/model/records';
import { barcodeSigningEndpoints } from '@/services/airline';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { read } from '../common/requests';
import { fetchStation } from '../reference/stations';

/**
 * Security in the United States wants a signature on the passes of flights to Canada. Without one a pass is still
 * better than none: whatever fails here is reported, and the pass stays as it was issued.
 */
export async function signIfNeeded(
  pass: BoardingPass,
  journey: BookingJourney,
): Promise<BoardingPass> {
  const { barcode } = pass.passenger;
  try {
    if (!barcode || !(await leadsFromUSToCanada(journey))) return pass;
    const signed = await fetchSignBoardingPass(barcode);
    return { ...pass, isSigned: true, passenger: { ...pass.passenger, barcode: signed } };
  } catch (error) {
    logger.log(convertErrorToLoggerEvent('signBoardingPass', error));
    return pass;
  }
}

async function leadsFromUSToCanada({ segments, designator }: BookingJourney): Promise<boolean> {
  if (!segments.some(({ international }) => international)) return false;
  const { origin = '', destination = '' } = designator ?? {};
  const [from, to] = await Promise.all([fetchStation(origin), fetchStation(destination)]);
  return isTravelingFromUS(true, from) && isTravelingToCA(true, to);
}

async function fetchSignBoardingPass(barcode: string): Promise<string> {
  const signed = await read(barcodeSigningEndpoints.getSignBoardingPass, barcode);
  if (!signed) throw new Error('The signed barcode is empty');
  return signed;
}
