import { Cache, omitPrivateData } from '@/cache';
import type { UserTrip } from '@/model/records';

import { clearCredentials } from './storedCredentials';

/** Clears the credentials last. If the app is closed before that, the next launch finds no member and clears them. */
export const clearStoredData = (): Promise<void> =>
  Cache.write(transaction => transaction.reset()).finally(clearCredentials);

/**
 * Like `clearStoredData`, but keeps what the member needs on the way to a flight: the bookings, boarding passes and flight updates
 * of these trips, and all stored airports and time zones. Private data that an earlier version of the app has stored is removed,
 * because another person may have the phone.
 */
export function clearStoredDataExcept(trips: readonly UserTrip[]): Promise<void> {
  const isKept = ({ recordLocator }: { recordLocator?: string }) =>
    trips.some(({ booking }) => booking.recordLocator === recordLocator);
  const legs = trips
    .flatMap(({ connectedJourneys }) => connectedJourneys)
    .flatMap(({ segments }) => segments.flatMap(segment => segment.legs));
  const isLegKept = (legKey: string) => legs.some(leg => leg.legKey === legKey);
  const isFeedKept = (airport?: string) => legs.some(leg => leg.designator?.origin === airport);
  const writing = Cache.write(transaction =>
    transaction.reset({
      CacheBooking: booking => (isKept(booking) ? omitPrivateData(booking) : undefined),
      CacheBoardingPasses: passes => (isKept(passes) ? passes : undefined),
      CacheLegOperation: leg => (isLegKept(leg.legKey) ? leg : undefined),
      CacheFlightInformation: feed => (isFeedKept(feed.departureAirport) ? feed : undefined),
      CacheAirport: airport => airport,
      CacheStation: station => station,
      CacheTimeZone: timeZone => timeZone,
    }),
  );
  return writing.finally(clearCredentials);
}
