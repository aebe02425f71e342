import { useMemo } from 'react';

import {
  Cache,
  CacheWriteMode,
  getBoardingPassesOfSegments,
  type Load,
  mapCacheBoardingPassesToMemory,
  mergeBoardingPasses,
  useCacheQuery,
} from '@/cache';
import type { BoardingPass, BoardingPasses, Booking, BookingJourney } from '@/model/records';

/** Of all that is stored for a booking, the passes for one of its journeys. */
export function findStoredPasses(
  collection: readonly BoardingPasses[],
  { recordLocator }: Booking,
  { segments }: BookingJourney,
): BoardingPass[] {
  const stored = collection.find(passes => passes.recordLocator === recordLocator);
  return stored ? getBoardingPassesOfSegments(stored, segments).boardingPasses : [];
}

export async function readStoredPasses(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPass[]> {
  const stored = await Cache.objects('CacheBoardingPasses');
  return findStoredPasses(stored.map(mapCacheBoardingPassesToMemory), booking, journey);
}

/** The new passes take the place of all that are stored for the journey's flights. */
export async function storePasses(
  load: Load,
  { recordLocator }: Booking,
  { segments }: BookingJourney,
  issued: BoardingPass[],
): Promise<void> {
  if (!recordLocator) throw new Error('Only a saved booking has boarding passes');
  await load.write(transaction => {
    const object = transaction.find('CacheBoardingPasses', recordLocator);
    const stored = object
      ? mapCacheBoardingPassesToMemory(object)
      : { recordLocator, boardingPasses: [] };
    const ofJourney = getBoardingPassesOfSegments(stored, segments).boardingPasses;
    const boardingPasses = issued.map(pass => keepSignature(pass, ofJourney));
    const merged = mergeBoardingPasses(stored, { recordLocator, boardingPasses });
    transaction.create('CacheBoardingPasses', merged, CacheWriteMode.LOOSE);
  });
}

/** A pass that could not be signed this time gets through security with the barcode that was signed before. */
function keepSignature(pass: BoardingPass, stored: readonly BoardingPass[]): BoardingPass {
  if (pass.isSigned) return pass;
  const signed = stored.find(
    other =>
      other.isSigned &&
      other.passengerKey === pass.passengerKey &&
      other.isInfant === pass.isInfant &&
      getOrigins(other) === getOrigins(pass),
  );
  if (!signed) return pass;
  const { barcode } = signed.passenger;
  return { ...pass, isSigned: true, passenger: { ...pass.passenger, barcode } };
}

/** Which flights of its journey a pass is for: there may be one for each. */
const getOrigins = ({ segments }: BoardingPass) =>
  segments.map(({ designator }) => designator.origin).join();

/** What can be shown without a network. */
export function useBoardingPasses() {
  const stored = useCacheQuery('CacheBoardingPasses');
  const storedBoardingPassCollection = useMemo(
    () => stored.map(mapCacheBoardingPassesToMemory),
    [stored],
  );
  return { storedBoardingPassCollection };
}
