import { PassThrough } from 'node:stream';

import { z } from 'zod';

import type { Booking } from './airline/booking';
import { getJourneyFlights } from './airline/journeys';
import {
  departureStatus,
  disrupt,
  type Flight,
  getFlight,
  getFlightsOnDate,
  getFlightsWithStopsOnDate,
  type Schedule,
} from './airline/schedule';
import type { World } from './airline/world';
import { getServiceDirectory } from './directory';
import {
  type Call,
  data,
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  json,
  parseBody,
} from './http/call';
import type { SandboxState } from './http/createSandboxServer';
import { faultSchema } from './http/faults';
import { InvalidRequest } from './refusals';
import { STORIES } from './stories';
import { LAST_NAME } from './stories/people';

const pushSchema = z.strictObject({
  messageId: z.string(),
  data: z.record(z.string(), z.string()),
});

/** A change to a flight. Fields that are left out stay as they are. */
const flightUpdateSchema = z.strictObject({
  isCancelled: z.boolean().optional(),
  /** The delay is negative if the flight leaves early. */
  delayMinutes: z.int().optional(),
  /** How far to move the scheduled times. Negative for an earlier departure. */
  movedMinutes: z.int().optional(),
  departureGate: z.string().optional(),
  reason: z.strictObject({ en: z.string(), fr: z.string() }).optional(),
  /** What the live feed contains in place of the estimated times, such as "" or "--:--". Null restores them. */
  liveTime: z.string().nullable().optional(),
  /** The flight number in the live feed, such as "QBX101". "" leaves the flight out, null restores the real number. */
  liveNumber: z.string().nullable().optional(),
  /** Seats sold to other travellers, such as "12A". */
  soldSeats: z.array(z.string()).optional(),
  areBagsSoldOut: z.boolean().optional(),
});

const bookedFlightUpdateSchema = flightUpdateSchema.extend({
  /** A flight of the booking, such as "QB101". By default, its next flight. */
  flightNumber: z.string().optional(),
});

const anyFlightUpdateSchema = flightUpdateSchema.extend({
  /** The date of the scheduled departure, such as "2030-05-02". */
  date: z.iso.date(),
  /** For a flight with stops: the airport from which the changed leg leaves. By default, the first leg is changed. */
  origin: z.string().optional(),
});

const clockSchema = z.strictObject({ now: z.iso.datetime({ offset: true }) });

/** The endpoints that do not belong to a service: the directory, the controls, and two that the app uses in development. */
export function createDeveloperEndpoints(state: SandboxState, reset: () => void): Endpoint[] {
  const pushStreams = new Set<PassThrough>();

  return [
    endpoint('GET', '', ({ headers, world }) => {
      const origin = `http://${headers.host}`;
      const directory = {
        members: world.members.map(({ userName, password, customerNumber, story }) => ({
          userName,
          password,
          customerNumber,
          story,
        })),
        bookings: STORIES.map(({ recordLocator, firstName, story }) => ({
          recordLocator,
          firstName,
          lastName: LAST_NAME,
          story,
        })),
        control: `${origin}/control`,
        ...getServiceDirectory(origin),
      };
      return json(directory, 2);
    }),

    // In development, the app sends its monitoring reports here. They are ignored.
    endpoint('POST', 'monitoring', () => EMPTY_RESPONSE),

    // The link that saves a boarding pass to Google's wallet leads here.
    endpoint('GET', 'savedPass/:pass', ({ param }) =>
      json(JSON.parse(Buffer.from(param('pass'), 'base64url').toString())),
    ),

    endpoint('GET', 'control/requests', () => json(state.requests)),
    endpoint('DELETE', 'control/requests', () => {
      state.requests = [];
      return EMPTY_RESPONSE;
    }),

    endpoint('POST', 'control/faults', call => {
      state.faults.push(parseBody(call, faultSchema));
      return EMPTY_RESPONSE;
    }),
    endpoint('DELETE', 'control/faults', () => {
      state.faults = [];
      return EMPTY_RESPONSE;
    }),

    endpoint('DELETE', 'control/held', () => {
      state.faults = state.faults.filter(({ kind }) => kind !== 'hold');
      state.heldResponses.splice(0).forEach(release => release());
      return EMPTY_RESPONSE;
    }),

    endpoint('POST', 'control/bookings/:recordLocator/flight', call => {
      const { world } = call;
      const { flightNumber, ...update } = parseBody(call, bookedFlightUpdateSchema);
      const flight = getBookedFlight(world, getRequestedBooking(call), flightNumber);
      disrupt(world.schedule, flight, update);
      return json(getFlight(world.schedule, flight.key), 2);
    }),
    endpoint('POST', 'control/flights/:flightNumber', call => {
      const { schedule } = call.world;
      const { date, origin, ...update } = parseBody(call, anyFlightUpdateSchema);
      const flight = getFlightOnDate(schedule, date, call.param('flightNumber'), origin);
      disrupt(schedule, flight, update);
      return json(getFlight(schedule, flight.key), 2);
    }),
    // Saves the booking, as another device would. Sessions that have retrieved it before can then commit it only if they allow
    // concurrent changes.
    endpoint('POST', 'control/bookings/:recordLocator/save', call => {
      call.world.bookings.set(
        call.param('recordLocator'),
        structuredClone(getRequestedBooking(call)),
      );
      return EMPTY_RESPONSE;
    }),

    // Removes a passenger, as if an agent had moved them to a booking of their own.
    endpoint('DELETE', 'control/bookings/:recordLocator/passengers/:passengerKey', call => {
      const booking = structuredClone(getRequestedBooking(call));
      const isOther = (it: { passengerKey: string }) =>
        it.passengerKey !== call.param('passengerKey');
      booking.passengers = booking.passengers.filter(isOther);
      for (const segment of booking.journeys.flatMap(({ segments }) => segments)) {
        segment.passengers = segment.passengers.filter(isOther);
      }
      call.world.bookings.set(booking.recordLocator, booking);
      return EMPTY_RESPONSE;
    }),

    endpoint('GET', 'control/push', () => {
      const stream = new PassThrough();
      pushStreams.add(stream);
      stream.on('close', () => pushStreams.delete(stream));
      return { contentType: 'text/event-stream', body: stream };
    }),
    endpoint('POST', 'control/push', call => {
      const message = parseBody(call, pushSchema);
      for (const stream of pushStreams) stream.write(`data: ${JSON.stringify(message)}\n\n`);
      return data({ receivers: pushStreams.size });
    }),

    endpoint('POST', 'control/clock', call => {
      call.world.clock.set(new Date(parseBody(call, clockSchema).now));
      return EMPTY_RESPONSE;
    }),
    endpoint('POST', 'control/reset', () => {
      reset();
      return EMPTY_RESPONSE;
    }),
  ];
}

function getRequestedBooking({ world, param }: Call<'recordLocator'>): Booking {
  const booking = world.bookings.get(param('recordLocator'));
  if (!booking) throw new InvalidRequest(404, `There is no booking ${param('recordLocator')}.`);
  return booking;
}

function getBookedFlight(
  { schedule, clock }: World,
  { recordLocator, journeys }: Booking,
  flightNumber: string | undefined,
): Flight {
  const flight = journeys
    .flatMap(journey => getJourneyFlights(schedule, journey))
    .find(it =>
      flightNumber
        ? it.carrierCode + it.number === flightNumber
        : departureStatus(it, clock.now()) !== 'Departed',
    );
  if (!flight)
    throw new InvalidRequest(404, `${recordLocator} has no flight ${flightNumber ?? 'to come'}.`);
  return flight;
}

function getFlightOnDate(
  schedule: Schedule,
  date: string,
  flightNumber: string,
  origin: string | undefined,
): Flight {
  const flights = [
    ...getFlightsOnDate(schedule, date),
    ...getFlightsWithStopsOnDate(schedule, date).flat(),
  ];
  const flight = flights.find(
    it => it.carrierCode + it.number === flightNumber && it.origin === (origin ?? it.origin),
  );
  if (!flight) throw new InvalidRequest(404, `No flight ${flightNumber} leaves on ${date}.`);
  return flight;
}
