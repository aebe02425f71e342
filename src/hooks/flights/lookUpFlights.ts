import { convertLocalToUtc } from '@/model/dates';
import type { JourneyListItem } from '@/model/questions';
import type { FlightInformationItem } from '@/model/records';
import { fanOut } from '@/services/request';

import { type FindLiveFlight, getJourneyLegs } from '../trips/journeyLegs';
import { indexFlights } from './flightIndex';
import { fetchFlightInformation } from './flightInformation';
import { describeFlight, type FoundFlight } from './foundFlight';

interface Search {
  /** "yyyy-MM-dd" */
  date: string;
  journeys: readonly JourneyListItem[];
  /** They are one flight with stops: the whole, then each of its legs. */
  isThrough: boolean;
  /** An earlier answer shows already. It stays when nobody tells how any of the flights stands. */
  isRenewal: boolean;
}

/** As known within the last minute. What cannot be had is left out, and told as the failure. */
export async function lookUpFlights({ date, journeys, isThrough, isRenewal }: Search) {
  // The legs are asked about meanwhile.
  const feed = settle(fetchFeed(date).then(indexFlights));
  const find: FindLiveFlight = async (...leg) => {
    const index = await feed;
    return index.status === 'fulfilled' ? index.value(...leg) : undefined;
  };
  // The whole knows its legs, and more of them than their own entries do.
  const wanted = isThrough ? journeys.slice(0, 1) : journeys;
  const answers = await fanOut(wanted, journey => settle(lookUpFlight(journey, find)));

  const whole = answers.flatMap(it => (it.status === 'fulfilled' ? it.value : []));
  const flights = isThrough
    ? whole.flatMap(flight => [flight, ...flight.legs.map(leg => describeFlight([leg]))])
    : whole;
  const failure = [await feed, ...answers].find(it => it.status === 'rejected');
  const isNews = flights.some(({ status }) => status !== undefined);
  if (failure && (flights.length === 0 || (isRenewal && !isNews))) throw failure.reason;
  return { flights, failure: failure?.reason as unknown };
}

async function settle<Answer>(load: Promise<Answer>): Promise<PromiseSettledResult<Answer>> {
  const [answer] = await Promise.allSettled([load]);
  return answer;
}

/** The flights from all airports. An old answer is none: it would tell this morning's "On time". */
async function fetchFeed(date: string): Promise<FlightInformationItem[]> {
  const startDate = convertLocalToUtc(date);
  const feed = await fetchFlightInformation({ startDate, isConnected: undefined });
  if (feed.isOutdated) throw new Error('The live flights could not be renewed');
  return feed.flights;
}

async function lookUpFlight(journey: JourneyListItem, find: FindLiveFlight): Promise<FoundFlight> {
  const legs = await getJourneyLegs(journey, find);
  const [segment] = journey.segments;
  const wholeFlight = segment && legs.length > 1 ? await find(segment, journey) : undefined;
  return describeFlight(legs, wholeFlight);
}
