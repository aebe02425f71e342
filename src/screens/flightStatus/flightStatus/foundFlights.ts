import type { FlightSearch } from '@/domain/device';
import type { JourneyListItem } from '@/model/bookings';
import { convertLocalToUtc, toUtc } from '@/model/dates';
import type { NavigationIdentifier, RouteParams } from '@/state';

type FoundFlights = RouteParams[typeof NavigationIdentifier.FlightStatusResultsScreen];

interface SearchResult {
  search: FlightSearch;
  /** The day of the search, as "yyyy-MM-dd". */
  date: string;
  journeys: readonly JourneyListItem[];
  now: Date;
}

/** The flights that the results show, without connections. Undefined if no flight remains, or if its stations are missing. */
export function getFoundFlights({
  search,
  date,
  journeys,
  now,
}: SearchResult): FoundFlights | undefined {
  const flights = journeys
    .filter(({ segments }) => segments.length <= 1)
    .sort((one, other) => getDepartureMs(one, now) - getDepartureMs(other, now));
  const throughFlight = search.type === 'ByNumber' ? findThroughFlight(flights) : undefined;
  const shown = throughFlight ? [throughFlight, ...separateLegs(throughFlight)] : flights;

  const [first] = shown;
  const flyingFrom = search.type === 'ByRoute' ? search.departure.code : first?.origin;
  const flyingTo = search.type === 'ByRoute' ? search.arrival.code : first?.destination;
  if (!first || !flyingFrom || !flyingTo) return undefined;
  return {
    statusInfo: { flyingFrom, flyingTo, date },
    journeys: shown,
    isThrough: throughFlight !== undefined,
  };
}

/** A flight without a known departure time is sorted as if it left now. */
const getDepartureMs = ({ departure }: JourneyListItem, now: Date) =>
  toUtc(convertLocalToUtc(departure || now)).getTime();

/** Finds a flight with stops. The airline lists the complete flight and each of its parts under the same number. */
function findThroughFlight(flights: readonly JourneyListItem[]): JourneyListItem | undefined {
  if (flights.length < 2) return undefined;
  const mostLegs = Math.max(...flights.map(countLegs));
  return mostLegs > 1 ? flights.find(flight => countLegs(flight) === mostLegs) : undefined;
}

const countLegs = ({ segments }: JourneyListItem) => segments.flatMap(({ legs }) => legs).length;

const separateLegs = ({ segments }: JourneyListItem): JourneyListItem[] =>
  segments.flatMap(segment =>
    segment.legs.map(leg => ({
      ...leg.designator,
      segments: [{ ...segment, designator: leg.designator, legs: [leg] }],
    })),
  );
