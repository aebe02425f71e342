import { convertLocalToUtc } from '@/model/dates';
import type { JourneyListItem } from '@/model/questions';
import type { FlightInformationItem } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { fanOut } from '@/services/request';

import { type FindLiveFlight, getJourneyLegs, type LegInquiry } from '../trips/journeyLegs';
import { indexFlights } from './flightIndex';
import { fetchFlightInformation } from './flightInformation';
import { describeFlight, type FoundFlight } from './foundFlight';

interface Search {
  /** "yyyy-MM-dd" */
  date: string;
  journeys: readonly JourneyListItem[];
  /** They are one flight with stops: the whole, then each of its legs. */
  isThrough: boolean;
  /** What an earlier answer to the same search has told. */
  shown?: readonly FoundFlight[];
}

/**
 * As known within the last minute. What cannot be had is left out, or stays as it was shown, and the failure is told. It
 * fails when no flight is left.
 */
export async function lookUpFlights({ date, journeys, isThrough, shown = [] }: Search) {
  const failures: unknown[] = [];
  const note = (failure: unknown): undefined => void failures.push(failure);
  // The legs are asked about meanwhile.
  const feed = fetchFeed(date).then(indexFlights).catch(note);
  const find: FindLiveFlight = async (...leg) => (await feed)?.(...leg);
  // The whole knows its legs, and more of them than their own entries do.
  const wanted = isThrough ? journeys.slice(0, 1) : journeys;
  const answers = await fanOut(wanted, journey =>
    lookUpFlight(journey, { find, onUntold: note }).catch(note),
  );

  const [failure] = failures;
  const former = failure ? shown : [];
  const found = wanted.flatMap((journey, index) => {
    const known = former.find(flight => isOf(journey, flight));
    return chooseBetterKnown(answers[index], known) ?? [];
  });
  if (failure && found.length === 0) throw failure;
  const flights = isThrough
    ? found.flatMap(flight => [flight, ...flight.legs.map(leg => describeFlight([leg]))])
    : found;
  return { flights, failure };
}

/** A search hands in the same records each time. */
const isOf = ({ segments }: JourneyListItem, { legs }: FoundFlight) =>
  legs[0]?.parentSegment === segments[0];

function chooseBetterKnown(answer: FoundFlight | undefined, former: FoundFlight | undefined) {
  if (!answer || !former) return answer ?? former;
  return countStatuses(answer) < countStatuses(former) ? former : answer;
}

/** Of the flight and of its legs. */
const countStatuses = ({ status, legs }: FoundFlight) =>
  [status, ...legs.map(leg => leg.flightStatus)].filter(filterOptionals).length;

/** The flights from all airports. An old answer is none: it would tell this morning's "On time". */
async function fetchFeed(date: string): Promise<FlightInformationItem[]> {
  const startDate = convertLocalToUtc(date);
  const feed = await fetchFlightInformation({ startDate, isConnected: undefined });
  if (feed.isOutdated) throw new Error('The live flights could not be renewed');
  return feed.flights;
}

async function lookUpFlight(
  journey: JourneyListItem,
  inquiry: Required<LegInquiry>,
): Promise<FoundFlight> {
  const legs = await getJourneyLegs(journey, inquiry);
  const [segment] = journey.segments;
  const wholeFlight = segment && legs.length > 1 ? await inquiry.find(segment, journey) : undefined;
  return describeFlight(legs, wholeFlight);
}
