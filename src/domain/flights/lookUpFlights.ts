import { convertLocalToUtc } from '@/model/dates';
import type { JourneyListItem } from '@/model/bookings';
import type { FlightInformation } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { mapConcurrently } from '@/services/request';

import { getJourneyLegs } from '../trips/journeyLegs';
import { findFlight } from './findFlight';
import {
  fetchFlightInformation,
  getStoredFeeds,
  isFresh,
  type Timestamped,
} from './flightInformation';
import { buildFoundFlight, type FoundFlight } from './foundFlight';
import { resolveLegUpdate, isOtherFlight } from './legUpdate';
import type { TrackedLeg } from './tripUpdates';
import { fetchLegOperation } from './legOperation';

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
  const recordFailure = (failure: unknown): undefined => void failures.push(failure);
  // The legs are asked about meanwhile.
  const feeds = fetchFeeds(date).catch(recordFailure);
  // The whole knows its legs, and more of them than their own entries do.
  const wanted = isThrough ? journeys.slice(0, 1) : journeys;
  const lookedUp = await mapConcurrently(wanted, journey =>
    lookUpFlight(journey, feeds, recordFailure).catch(recordFailure),
  );

  const [failure] = failures;
  const former = failure ? shown : [];
  const found = wanted.flatMap((journey, index) => {
    const known = former.find(flight => isFlightOfJourney(journey, flight));
    return chooseMoreComplete(lookedUp[index], known) ?? [];
  });
  if (failure && found.length === 0) throw failure;
  const flights = isThrough
    ? found.flatMap(flight => [flight, ...flight.legs.map(leg => buildFoundFlight([leg]))])
    : found;
  return { flights, failure };
}

/** A search hands in the same records each time. */
const isFlightOfJourney = ({ segments }: JourneyListItem, { legs }: FoundFlight) =>
  legs[0]?.parentSegment === segments[0];

function chooseMoreComplete(latest: FoundFlight | undefined, former: FoundFlight | undefined) {
  if (!latest || !former) return latest ?? former;
  return countStatuses(latest) < countStatuses(former) ? former : latest;
}

const countStatuses = ({ status, legs }: FoundFlight) =>
  [status, ...legs.map(leg => leg.flightStatus)].filter(filterOptionals).length;

type Feeds = readonly (FlightInformation & Timestamped)[];

/** The flights from all airports. An old answer is none: it would tell this morning's "On time". */
async function fetchFeeds(date: string): Promise<Feeds> {
  const startDate = convertLocalToUtc(date);
  const feed = await fetchFlightInformation({ startDate, isConnected: undefined });
  if (!isFresh(feed)) throw new Error('The live flights could not be renewed');
  // Home may have heard of a flight since.
  return [feed, ...(await getStoredFeeds()).filter(isFresh)];
}

/** `onMissingUpdate` gets the failure when nobody tells how a leg stands because somebody could not be asked. */
async function lookUpFlight(
  journey: JourneyListItem,
  feedsRequest: Promise<Feeds | undefined>,
  onMissingUpdate: (failure: unknown) => void,
): Promise<FoundFlight> {
  async function fetchUpdate(leg: TrackedLeg) {
    const [[outcome], feeds] = await Promise.all([
      Promise.allSettled([leg.legKey ? fetchLegOperation(leg.legKey) : undefined]),
      feedsRequest,
    ]);
    const flight = feeds && findFlight(feeds, leg.segment, leg.designator);
    if (outcome.status === 'rejected' && !flight) onMissingUpdate(outcome.reason);
    return resolveLegUpdate(
      flight,
      outcome.status === 'fulfilled' ? outcome.value : undefined,
      leg.booked,
    );
  }
  const legs = await getJourneyLegs(journey, fetchUpdate);
  const [segment] = journey.segments;
  const feeds = await feedsRequest;
  const hasStops = feeds && segment && legs.length > 1;
  const whole = hasStops ? findFlight(feeds, segment, journey) : undefined;
  const isOther = isOtherFlight(whole, legs[0]?.radarFlight, journey.departure);
  return buildFoundFlight(legs, isOther ? undefined : whole);
}
