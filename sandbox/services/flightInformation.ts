/*
 * Serves the status of flights in a range of dates as an RSS feed with one item per flight. For
 * each date it joins two lists from the schedule, then derives the texts and times of each flight
 * from the world's clock. Field values are escaped before they are wrapped in elements, while the
 * finished items are inserted as they are.
 */
import {
  departureStatus,
  type Flight,
  getFlightsOnDate,
  getFlightsWithStopsOnDate,
} from '../airline/schedule';
import { addDays, DAY } from '../airline/time';
import { type Endpoint, endpoint, getDateParameter, getQueryParameter } from '../http/call';
import { withSession } from './access';

export const flightInformation: Endpoint[] = withSession([
  endpoint('GET', 'flightinformation', call => {
    const { schedule, clock } = call.world;
    getQueryParameter(call, 'vendor');
    // Without an airport, the feed contains flights from all airports.
    const origin = call.query.get('depairport') ?? undefined;
    // Without an airport, each leg is compared with its own origin and so stays in. Flights with
    // an empty `liveNumber` are dropped, but those without one are kept and get their carrier code
    // and number instead.
    const items = getDatesBetween(
      getDateParameter(call, 'startdate'),
      getDateParameter(call, 'enddate'),
    )
      .flatMap(date => [
        ...getFlightsOnDate(schedule, date, { origin, carrierCode: 'QB' }),
        ...getFlightsWithStopsOnDate(schedule, date)
          .flat()
          .filter(leg => leg.origin === (origin ?? leg.origin)),
      ])
      .filter(({ liveNumber }) => liveNumber !== '')
      .map(flight => serializeElement('item', serializeFlight(flight, clock.now())));
    return {
      contentType: 'application/rss+xml; charset=utf-8',
      body: `<?xml version="1.0" encoding="utf-8"?><rss version="2.0"><channel>${items.join('')}</channel></rss>`,
    };
  }),
]);

function serializeFlight(flight: Flight, now: Date): string {
  const hasDeparted = departureStatus(flight, now) === 'Departed';
  // The time alone is not enough: a flight that has not departed cannot have arrived.
  const hasArrived = hasDeparted && flight.arrivesAt <= now;
  // Used until the real event replaces it. A flight that left 20 minutes late shows "Departed" as
  // its departure status, but "Delayed" as its arrival status until it lands.
  const expected = flight.isCancelled ? 'Cancelled' : getTimeliness(flight);
  // The take-off and landing times are empty until they happen, but their elements are still sent.
  // The reason elements are left out if there is no reason.
  const fields = {
    flightNumber: flight.liveNumber ?? flight.carrierCode + flight.number,
    flightDate: flight.departure.slice(0, 10),
    departureStatus: hasDeparted ? 'Departed' : expected,
    arrivalStatus: hasArrived ? 'Arrived' : expected,
    scheduledDepartureTime: flight.departure,
    estimatedDepartureTime: flight.liveTime ?? flight.estimatedDeparture,
    scheduledArrivalTime: flight.arrival,
    estimatedArrivalTime: flight.liveTime ?? flight.estimatedArrival,
    departureAirportCode: flight.origin,
    destinationAirportCode: flight.destination,
    takeOffTime: hasDeparted ? flight.estimatedDeparture : '',
    landingTouchGroundTime: hasArrived ? flight.estimatedArrival : '',
    ...(flight.reason && { eventReason_en: flight.reason.en, eventReason_fr: flight.reason.fr }),
  };
  return Object.entries(fields)
    .map(([name, text]) => serializeElement(name, escapeXml(text)))
    .join('');
}

function getTimeliness({ delayMinutes }: Flight): string {
  if (delayMinutes < 0) return 'Early';
  return delayMinutes > 0 ? 'Delayed' : 'On Time';
}

/**
 * Inserts the content unchanged, so plain text must go through `escapeXml` first.
 */
function serializeElement(name: string, content: string): string {
  return `<${name}>${content}</${name}>`;
}

/** Escapes accents, apostrophes and other special characters as numbers, like the real feed. */
function escapeXml(text: string): string {
  // "é" becomes "&#233;" and "&" becomes "&#38;". The `u` flag makes a character such as an emoji
  // match as a whole, so that it gives one number and not two.
  return text.replace(/[^\w :().-]/gu, character => `&#${character.codePointAt(0)};`);
}

function getDatesBetween(first: string, last: string): string[] {
  // Both ends are included: from 2030-05-02 to 2030-05-04 is 2 days, which gives 3 dates. An end
  // before the start gives none.
  const days = (Date.parse(last) - Date.parse(first)) / DAY;
  return Array.from({ length: Math.max(0, days + 1) }, (_, day) => addDays(first, day));
}
