import { Cache, pastTime, type StoredObject } from '@/cache';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { brevanCarrierCode } from '@/model/flights';
import type { BookingDesignator, BookingSegment, FlightInformationItem } from '@/model/records';
import { removeWhitepaces } from '@/model/utilities';

/** "QB123", which the flight-information service also writes as "QB 123" and "QBX123". */
export const readFlightNumber = (text: string): string =>
  removeWhitepaces(text).replace(/^QBX/, brevanCarrierCode);

/** The flight of a segment, or of one of its legs, among those that the flight-information service tells of. */
export function findFlight<Flight extends FlightInformationItem>(
  flights: readonly Flight[],
  { identifier }: Pick<BookingSegment, 'identifier'>,
  { origin, destination, departure }: BookingDesignator = {},
): Flight | undefined {
  if (!origin || !destination || !departure) return undefined;
  const flightNumber = `${brevanCarrierCode}${identifier?.identifier}`;
  const flightDate = getFormattedDate(
    convertLocalToUtc(departure),
    DateFormatVariant.ISO8601ShortDate,
  );
  return flights.find(
    item =>
      item.departureStation === origin &&
      item.arrivalStation === destination &&
      item.flightDate === flightDate &&
      readFlightNumber(item.flightNumber) === flightNumber,
  );
}

export interface StoredFlight extends FlightInformationItem {
  /** When the phone heard it, in milliseconds since 1970. */
  toldAt: number;
}

/** What the phone last heard of a flight, however long ago. Nobody is asked. */
export async function findStoredFlight(
  segment: BookingSegment,
  designator: BookingDesignator | undefined,
): Promise<StoredFlight | undefined> {
  for (const { flights, lastModified } of await getStoredFeeds()) {
    const flight = findFlight(flights, segment, designator);
    if (flight) return { ...flight, toldAt: pastTime(lastModified) };
  }
  return undefined;
}

/** All answers of the flight-information service that are on the phone, the newest first. */
export async function getStoredFeeds(): Promise<StoredObject<'CacheFlightInformation'>[]> {
  const feeds = await Cache.objects('CacheFlightInformation');
  return [...feeds].sort((one, other) => pastTime(other.lastModified) - pastTime(one.lastModified));
}
