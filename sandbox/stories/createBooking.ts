import { getBalance } from '../airline/amounts';
import type { Booking } from '../airline/booking';
import { getJourneysOnDate } from '../airline/journeys';
import { addPayment } from '../airline/payments';
import {
  disrupt,
  type Disruption,
  type Flight,
  getFlightsOnDate,
  getStation,
  nextFlight,
} from '../airline/schedule';
import { markAsSaved } from '../airline/session';
import { addDays, DAY, getWallClockTime, HOUR, serializeTime } from '../airline/time';
import type { World } from '../airline/world';
import {
  adult,
  createContact,
  createPassenger,
  createPersonFromMember,
  type Person,
} from './people';

/** A booking for trying out one situation. Its record locator is easy to type. */
export interface Story {
  recordLocator: string;
  /** First name of the first passenger. */
  firstName: string;
  /** Describes the situation to developers. */
  story: string;
  /** Whether the first passenger is a member. If so, it is the member whose first name is `firstName`. */
  isMember?: boolean;
  /** The passengers besides the first one. */
  companions?: (now: Date) => Person[];
  /** Adds flights, extras and disruptions. Afterwards, the balance due is paid by card or with points. */
  setUp(booking: Booking, finder: FlightFinder): void;
  /** Adds extras that stay unpaid. */
  addUnpaidExtras?(booking: Booking): void;
}

/** Finds flights by how far ahead they are, so that a story works at any time of day. */
export interface FlightFinder {
  now: Date;
  /**
   * The next flight that leaves at least four hours from now, so that there is time to check in. On a route that is flown once a
   * day, check-in may not be open yet.
   */
  soon(origin: string, destination: string): Flight;
  /** Like `soon`, for a journey with two flights. */
  soonWithChange(origin: string, destination: string): Flight[];
  /** The first flight on the day that is this many days ahead. For yesterday, `days` is -1. */
  inDays(days: number, origin: string, destination: string): Flight;
  /** The next flight after the flight `from` has arrived, with time to change planes. */
  connecting(from: Flight, destination: string): Flight;
  disrupt(flight: Flight, disruption: Disruption): void;
}

const HOURS_TO_CHECK_IN = 4;
const HOURS_TO_CONNECT = 1.25;

export function createFlightFinder({ clock, schedule }: World): FlightFinder {
  const now = clock.now();
  const inTime = addHours(now, HOURS_TO_CHECK_IN);
  const dateIn = (days: number, origin: string) =>
    addDays(getWallClockTime(getStation(origin).timeZoneCode, now), days);
  return {
    now,
    soon: (origin, destination) => nextFlight(schedule, origin, destination, inTime),
    soonWithChange(origin, destination) {
      const journey = [0, 1]
        .flatMap(days => getJourneysOnDate(schedule, dateIn(days, origin), origin, destination))
        .find(([first, onward]) => first && onward && first.departsAt >= inTime);
      if (!journey)
        throw new Error(`No connection from ${origin} to ${destination} today or tomorrow`);
      return journey;
    },
    inDays(days, origin, destination) {
      const [flight] = getFlightsOnDate(schedule, dateIn(days, origin), { origin, destination });
      if (!flight) throw new Error(`No flight from ${origin} to ${destination} on this day`);
      return flight;
    },
    connecting: ({ arrivesAt, destination }, onwards) =>
      nextFlight(schedule, destination, onwards, addHours(arrivesAt, HOURS_TO_CONNECT)),
    disrupt: (flight, disruption) => disrupt(schedule, flight, disruption),
  };
}

export function createBooking(world: World, finder: FlightFinder, story: Story): Booking {
  const { now } = finder;
  const member = world.members.find(({ name }) => story.isMember && name.first === story.firstName);
  const people = [
    member ? createPersonFromMember(member) : adult(story.firstName),
    ...(story.companions?.(now) ?? []),
  ];
  const passengers = people.map((person, index) => createPassenger(person, index + 1, now));
  const booking: Booking = {
    recordLocator: story.recordLocator,
    bookedDate: serializeTime(new Date(now.getTime() - 40 * DAY)),
    expirationDate: serializeTime(new Date(now.getTime() + 365 * DAY)),
    currencyCode: 'CAD',
    passengers,
    contacts: passengers.slice(0, 1).map(passenger => createContact(passenger, 'P')),
    journeys: [],
    payments: [],
    comments: [],
    partnerLocators: [],
  };
  story.setUp(booking, finder);
  payByCard(booking);
  story.addUnpaidExtras?.(booking);
  markAsSaved(booking);
  return booking;
}

function payByCard(booking: Booking): void {
  const paidAt = new Date(`${booking.bookedDate}Z`);
  const { balanceDue, pointsBalanceDue } = getBalance(booking);
  if (balanceDue !== 0) {
    addPayment(booking, paidAt, {
      methodCode: 'VI',
      type: 'ExternalAccount',
      status: 'Approved',
      amount: balanceDue,
      accountName: `${booking.passengers[0]?.name.first} Reed`,
      accountNumber: 'XXXXXXXXXXXX1111',
      expirationDate: booking.expirationDate,
    });
  }
  if (pointsBalanceDue === 0) return;
  addPayment(booking, paidAt, {
    methodCode: 'LP',
    type: 'Loyalty',
    status: 'Approved',
    amount: pointsBalanceDue,
    accountNumber: booking.passengers[0]?.customerNumber ?? null,
  });
}

function addHours(date: Date, hours: number): Date {
  return new Date(date.getTime() + hours * HOUR);
}
