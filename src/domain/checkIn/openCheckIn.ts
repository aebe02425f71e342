import type { UserTrip } from '@/model/records';
import type { NavigationIdentifier } from '@/state';

import { prepareCheckIn } from './prepareCheckIn';
import { openFirstStep } from './steps';

/**
 * Begins the check-in of a trip with its first step, or answers false: the trip is no longer in its booking, which must
 * have been retrieved just now.
 */
export async function openCheckIn(
  trip: Pick<UserTrip, 'booking' | 'journeyKey'>,
  origin: NavigationIdentifier,
): Promise<boolean> {
  const isPrepared = await prepareCheckIn(trip, origin);
  if (isPrepared) openFirstStep();
  return isPrepared;
}
