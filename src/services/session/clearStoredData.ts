import { Cache, type StoredObject } from '@/cache';
import type { UserTrip } from '@/model/records';

import { clearCredentials } from './storedCredentials';

/** The credentials go last: if the app is closed in between, the next launch finds nobody signed in and clears them. */
export const clearStoredData = (): Promise<void> =>
  Cache.write(transaction => transaction.reset()).finally(clearCredentials);

/**
 * The same for a member who is on the way to a flight: the bookings of these trips stay, with their passes and with what
 * tells when they leave. Somebody else may have the phone, so their passports go, until the airline tells them to a guest.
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
      CacheBooking: booking => (isKept(booking) ? withoutPassports(booking) : undefined),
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

/** Also without the birthdays and genders, which stand in them. */
const withoutPassports = (booking: StoredObject<'CacheBooking'>) => ({
  ...booking,
  passengers: booking.passengers.map(({ info, infant, ...passenger }) => ({
    ...passenger,
    infant: infant && { name: infant.name, fees: infant.fees, travelDocuments: [] },
    travelDocuments: [],
  })),
});
