import type { JourneyListItem } from '@/model/bookings';
import { convertLocalToUtc } from '@/model/dates';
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
import { fetchLegOperation } from './legOperation';
import { isOtherFlight, resolveLegUpdate } from './legUpdate';
import type { TrackedLeg } from './tripUpdates';

interface Search {
  /** "yyyy-MM-dd" */
  date: string;
  journeys: readonly JourneyListItem[];
  /** Whether the journeys are one flight with stops: first the complete flight, then each of its legs. */
  isThrough: boolean;
  /** The flights that an earlier call for this search has returned. */
  shown?: readonly FoundFlight[];
}

/**
 * Loads the latest times and status of flights, at most a minute old. A flight that cannot be loaded is left out or stays as in
 * `shown`, and `failure` contains the reason. Throws if no flight is left.
 */
export async function lookUpFlights({ date, journeys, isThrough, shown = [] }: Search) {
  const failures: unknown[] = [];
  const recordFailure = (failure: unknown): undefined => void failures.push(failure);
  // Do not wait for the feed here. The legs are loaded at the same time.
  const feeds = fetchFeeds(date).catch(recordFailure);
  // For a flight with stops, load only the complete flight. It contains the legs, with more details than their own entries in the list.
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

/** Compares the records themselves, because a search passes the same records each time. */
const isFlightOfJourney = ({ segments }: JourneyListItem, { legs }: FoundFlight) =>
  legs[0]?.parentSegment === segments[0];

function chooseMoreComplete(latest: FoundFlight | undefined, former: FoundFlight | undefined) {
  if (!latest || !former) return latest ?? former;
  return countStatuses(latest) < countStatuses(former) ? former : latest;
}

const countStatuses = ({ status, legs }: FoundFlight) =>
  [status, ...legs.map(leg => leg.flightStatus)].filter(filterOptionals).length;

type Feeds = readonly (FlightInformation & Timestamped)[];

/** The live feed of all airports. Throws if it is outdated, because it would show this morning's "On time". */
async function fetchFeeds(date: string): Promise<Feeds> {
  const startDate = convertLocalToUtc(date);
  const feed = await fetchFlightInformation({ startDate, isConnected: undefined });
  if (!isFresh(feed)) throw new Error('The live flights could not be renewed');
  // Home may have received newer updates of some flights since.
  return [feed, ...(await getStoredFeeds()).filter(isFresh)];
}

/** Calls `onMissingUpdate` if a leg has no update because the reservation system could not be reached. */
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
