import type { UserTrip } from '@/model/records';
import type { NavigationIdentifier } from '@/state';

import { prepareCheckIn } from './prepareCheckIn';
import { openFirstStep } from './steps';

/**
 * Begins the check-in of a trip and opens its first step. The booking must have just been retrieved. Resolves to false if it no
 * longer contains the trip.
 */
export async function openCheckIn(
  trip: Pick<UserTrip, 'booking' | 'journeyKey'>,
  origin: NavigationIdentifier,
): Promise<boolean> {
  const isPrepared = await prepareCheckIn(trip, origin);
  if (isPrepared) openFirstStep();
  return isPrepared;
}
