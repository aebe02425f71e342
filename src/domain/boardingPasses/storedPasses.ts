import {
  Cache,
  CacheWriteMode,
  getBoardingPassesOfSegments,
  type Load,
  mapCacheBoardingPassesToMemory,
  mapCacheBookingToMemory,
  mergeBoardingPasses,
} from '@/cache';
import { getFlightKey } from '@/model/bookings';
import type { BoardingPass, Booking, BookingJourney } from '@/model/records';

/** The stored passes with which passengers can board the journey. Passes of passengers who were checked out do not count. */
export async function getStoredPasses(
  { recordLocator }: Booking,
  { segments }: BookingJourney,
): Promise<BoardingPass[]> {
  const stored = await Cache.find('CacheBoardingPasses', recordLocator);
  if (!stored) return [];
  return getBoardingPassesOfSegments(mapCacheBoardingPassesToMemory(stored), segments)
    .boardingPasses;
}

/**
 * Stores the passes in place of earlier ones for the same flights, and deletes those that are no longer valid. Also updates the
 * check-in statuses in the stored booking, which may be older than the check-in. Offline, they determine whose passes are shown.
 */
export async function storePasses(
  load: Load,
  booking: Booking,
  boardingPasses: BoardingPass[],
): Promise<void> {
  const { recordLocator } = booking;
  if (!recordLocator) throw new Error('Only a saved booking has boarding passes');
  await load.write(transaction => {
    const storedBooking = transaction.find('CacheBooking', recordLocator);
    // The session's booking may contain flights that the traveller has only selected. So prefer the stored journeys.
    const known = storedBooking
      ? mapCacheBookingToMemory(storedBooking).journeys
      : booking.journeys;
    const updatedJourneys = withLiftStatuses(known, booking);

    const object = transaction.find('CacheBoardingPasses', recordLocator);
    const stored = object
      ? mapCacheBoardingPassesToMemory(object)
      : { recordLocator, boardingPasses: [] };
    const segments = updatedJourneys.flatMap(journey => journey.segments);
    const valid = getBoardingPassesOfSegments(stored, segments);
    const merged = mergeBoardingPasses(valid, { recordLocator, boardingPasses });
    transaction.create('CacheBoardingPasses', merged, CacheWriteMode.LOOSE);

    // Writing without a change would make the store refuse responses that are still loading.
    if (!storedBooking || JSON.stringify(updatedJourneys) === JSON.stringify(known)) return;
    transaction.amend('CacheBooking', storedBooking, { journeys: updatedJourneys });
  });
}

/** Takes only the check-in statuses from the session's booking, because the rest may contain unsaved changes. */
function withLiftStatuses(stored: BookingJourney[], inState: Booking): BookingJourney[] {
  const segmentsInState = inState.journeys.flatMap(({ segments }) => segments);
  return stored.map(journey => ({
    ...journey,
    segments: journey.segments.map(segment => ({
      ...segment,
      passengerSegment: segment.passengerSegment.map(passenger => ({
        ...passenger,
        liftStatus:
          segmentsInState
            .find(other => getFlightKey(other) === getFlightKey(segment))
            ?.passengerSegment.find(({ passengerKey }) => passengerKey === passenger.passengerKey)
            ?.liftStatus ?? passenger.liftStatus,
      })),
    })),
  }));
}
