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

/** Of all that is stored for a booking, the passes with which its passengers can board one of its journeys. */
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
 * Replaces all passes that are stored for the same flights, and drops those with which nobody can board any more. The stored
 * booking may be from before the check-in. It learns who is checked in, since without a network it decides whose passes show.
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
    // In state, another journey may have flights that the traveller has only chosen.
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

    // The store refuses whatever was asked for before its last write, so nothing is written that is known.
    if (!storedBooking || JSON.stringify(updatedJourneys) === JSON.stringify(known)) return;
    transaction.amend('CacheBooking', storedBooking, { journeys: updatedJourneys });
  });
}

/** Only these: the booking in state may hold changes that are not saved. */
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
