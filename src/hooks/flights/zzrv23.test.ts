/** @sandbox */
import { phone } from '@/platform/phone.web';
import { calmDown, changeFlight, getRequests, misbehave } from '../../../tests/support/airline';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { loadFlightDetails } from '../trips/flightDetails';
import { getTripFlights } from '../trips/liveFlights';
import { convertLocalToUtc } from '@/model/dates';
import { lookUpFlights } from './lookUpFlights';
import { getJourneys } from './journeys';

// Disturbances here are set for 50 requests and can outlast the test that set them.
beforeEach(calmDown);
/**
 * Reduces the details to one pair per leg, its status and its radar flight, to keep the log
 * readable.
 */
const show = (d: any) => d.journeyLegs.map((l: any) => [l.flightStatus, l.radarFlight]);
/**
 * The actual times are simply the planned ones in UTC, so a delay in the output cannot come from
 * the card.
 */
const card = (trip: any) => ({ trip, departureCity: 'A', arrivalCity: 'B', departureTimeActual: convertLocalToUtc(trip.departure), arrivalTimeActual: convertLocalToUtc(trip.arrival) });

test('A details with failing feed, none stored', async () => {
  const { userTrips } = await fetchBookingRetrieve('ONTIME', undefined, 'Reed');
  // Set after the booking is retrieved, so that the failure falls on the look-ups that follow.
  await misbehave({ path: 'flightinformation', kind: 'status', status: 500, times: 50 });
  const [trip] = userTrips;
  console.log('A card flights', JSON.stringify((await getTripFlights(trip!)).map(f => f.live ?? null)));
  // A rejection becomes a text, so the log line appears whether or not the details load.
  const d = await loadFlightDetails(card(trip)).then(show, e => 'FAILED ' + e);
  console.log('A', JSON.stringify(d, null, 1));
});

test('A2 outdated feed', async () => {
  const { userTrips } = await fetchBookingRetrieve('ONTIME', undefined, 'Reed');
  const [trip] = userTrips;
  // Loaded once while the feed still answers, so that the phone has heard of the flight before the
  // delay.
  await loadFlightDetails(card(trip));
  await changeFlight('ONTIME', { delayMinutes: 50 });
  // 61,000 ms is one second more than the minute for which an answer counts as fresh.
  phone.clockAheadMs += 61_000;
  await misbehave({ path: 'flightinformation', kind: 'status', status: 500, times: 50 });
  const d = await loadFlightDetails(card(trip)).then(show, e => 'FAILED ' + e);
  console.log('A2', JSON.stringify(d, null, 1), JSON.stringify((await getTripFlights(trip!)).map(f => f.live ?? null)));
});

test('B lost trip status on refresh, feed without record', async () => {
  // One day ahead in UTC; the first ten characters of the ISO text are the date, as in
  // "2030-05-02" from "2030-05-02T10:00:00.000Z".
  const date = new Date(Date.now() + 86400000).toISOString().slice(0, 10);
  const journeys = await getJourneys({ beginDate: date, origin: 'YYZ', destination: 'YYG' });
  // A well-formed feed without items: the service answers with 200 and yet tells of no flight.
  const empty = '<?xml version="1.0"?><rss version="2.0"><channel></channel></rss>';
  await calmDown();
  phone.clockAheadMs += 61_000;
  await misbehave({ path: 'flightinformation', kind: 'status', status: 200, times: 50, body: empty } as any).catch(e => console.log('cannot', String(e)));
  const first = await lookUpFlights({ date, journeys, isThrough: false, isRenewal: false });
  console.log('B1', JSON.stringify(first.flights.map(f => [f.status, f.times.departure])), String(first.failure), (await getRequests()).map(r => r.path).length);
  // Cut only now, so the first look-up could still ask and the second cannot.
  await misbehave({ path: 'graph/tripStatusByLegKeys', kind: 'cut', times: 50 });
  // lookUpFlights throws when no flight is left; catching the error as a value lets the next line
  // print either outcome.
  const again = await lookUpFlights({ date, journeys, isThrough: false, isRenewal: true }).catch(e => e);
  console.log('B2', again instanceof Error ? String(again) : JSON.stringify([again.flights.map((f: any) => [f.status, f.times.departure]), String(again.failure)]));
});
