import { convertLocalToUtc } from '@/model/dates';
import type { JourneyListItem } from '@/model/questions';
import type { FlightInformation } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { fanOut } from '@/services/request';

import { getJourneyLegs } from '../trips/journeyLegs';
import { findFlight } from './findFlight';
import { fetchFlightInformation, getStoredFeeds, isFresh, type Told } from './flightInformation';
import { describeFlight, type FoundFlight } from './foundFlight';
import { getLegNews, isOtherFlight } from './legNews';
import type { FlownLeg } from './tripNews';
import { getTripStatus } from './tripStatus';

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
  const feeds = fetchFeeds(date).catch(note);
  // The whole knows its legs, and more of them than their own entries do.
  const wanted = isThrough ? journeys.slice(0, 1) : journeys;
  const answers = await fanOut(wanted, journey => lookUpFlight(journey, feeds, note).catch(note));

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

const countStatuses = ({ status, legs }: FoundFlight) =>
  [status, ...legs.map(leg => leg.flightStatus)].filter(filterOptionals).length;

type Feeds = readonly (FlightInformation & Told)[];

/** The flights from all airports. An old answer is none: it would tell this morning's "On time". */
async function fetchFeeds(date: string): Promise<Feeds> {
  const startDate = convertLocalToUtc(date);
  const feed = await fetchFlightInformation({ startDate, isConnected: undefined });
  if (!isFresh(feed)) throw new Error('The live flights could not be renewed');
  // Home may have heard of a flight since.
  return [feed, ...(await getStoredFeeds()).filter(isFresh)];
}

/** `onUntold` gets the failure when nobody tells how a leg stands because somebody could not be asked. */
async function lookUpFlight(
  journey: JourneyListItem,
  asking: Promise<Feeds | undefined>,
  onUntold: (failure: unknown) => void,
): Promise<FoundFlight> {
  async function askAboutLeg(leg: FlownLeg) {
    const [[asked], feeds] = await Promise.all([
      Promise.allSettled([leg.legKey ? getTripStatus(leg.legKey) : undefined]),
      asking,
    ]);
    const flight = feeds && findFlight(feeds, leg.segment, leg.designator);
    if (asked.status === 'rejected' && !flight) onUntold(asked.reason);
    return getLegNews(flight, asked.status === 'fulfilled' ? asked.value : undefined, leg.booked);
  }
  const legs = await getJourneyLegs(journey, askAboutLeg);
  const [segment] = journey.segments;
  const feeds = await asking;
  const hasStops = feeds && segment && legs.length > 1;
  const whole = hasStops ? findFlight(feeds, segment, journey) : undefined;
  const isOther = isOtherFlight(whole, legs[0]?.radarFlight, journey.departure);
  return describeFlight(legs, isOther ? undefined : whole);
}
