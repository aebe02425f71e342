import { balanceOf } from '../airline/amounts';
import type { Booking } from '../airline/booking';
import { journeysOn } from '../airline/journeys';
import { addPayment } from '../airline/payments';
import {
  disrupt,
  type Disruption,
  type Flight,
  flightsOn,
  nextFlight,
  stationOf,
} from '../airline/schedule';
import { confirmChanges } from '../airline/session';
import { dateAfter, DAY, HOUR, timeText, wallClockText } from '../airline/time';
import type { World } from '../airline/world';
import { adult, contactFor, memberAsPassenger, passengerFrom, type Person } from './people';

/** A booking to try, under a name that is easy to type. */
export interface Story {
  recordLocator: string;
  /** Of the first passenger. */
  firstName: string;
  /** What there is to see, for the developer. */
  story: string;
  /** The first passenger is the member of that first name. */
  isMember?: boolean;
  /** Who else comes along. */
  others?: (now: Date) => Person[];
  /** Sells and does whatever the story tells; all of it is paid by card afterwards. */
  write(booking: Booking, desk: Desk): void;
  /** What is added after that, and still to be paid. */
  leaveUnpaid?(booking: Booking): void;
}

/** Finds flights by how far ahead they are, so that a story holds whenever the sandbox starts. */
export interface Desk {
  now: Date;
  /** The next one on which there is time to check in. On a route flown once a day it may not be open yet. */
  soon(origin: string, destination: string): Flight;
  /** The same for a journey of two flights. */
  soonWithChange(origin: string, destination: string): Flight[];
  /** The first one of that day; yesterday is -1. */
  inDays(days: number, origin: string, destination: string): Flight;
  /** The next one after another has arrived. */
  connecting(from: Flight, destination: string): Flight;
  disrupt(flight: Flight, disruption: Disruption): void;
}

const HOURS_TO_CHECK_IN = 4;
const HOURS_TO_CONNECT = 1.25;

export function createDesk({ clock, schedule }: World): Desk {
  const now = clock.now();
  const inTime = hoursAfter(now, HOURS_TO_CHECK_IN);
  const dateIn = (days: number, origin: string) =>
    dateAfter(wallClockText(stationOf(origin).timeZoneCode, now), days);
  return {
    now,
    soon: (origin, destination) => nextFlight(schedule, origin, destination, inTime),
    soonWithChange(origin, destination) {
      const journey = [0, 1]
        .flatMap(days => journeysOn(schedule, dateIn(days, origin), origin, destination))
        .find(([first, onward]) => first && onward && first.departsAt >= inTime);
      if (!journey) throw new Error(`Nobody changes planes from ${origin} to ${destination}`);
      return journey;
    },
    inDays(days, origin, destination) {
      const [flight] = flightsOn(schedule, dateIn(days, origin), { origin, destination });
      if (!flight) throw new Error(`Nobody flies from ${origin} to ${destination}`);
      return flight;
    },
    connecting: ({ arrivesAt, destination }, onwards) =>
      nextFlight(schedule, destination, onwards, hoursAfter(arrivesAt, HOURS_TO_CONNECT)),
    disrupt: (flight, disruption) => disrupt(schedule, flight, disruption),
  };
}

export function writeBooking(world: World, desk: Desk, story: Story): Booking {
  const { now } = desk;
  const member = world.members.find(({ name }) => story.isMember && name.first === story.firstName);
  const people = [
    member ? memberAsPassenger(member) : adult(story.firstName),
    ...(story.others?.(now) ?? []),
  ];
  const passengers = people.map((person, index) => passengerFrom(person, index + 1, now));
  const booking: Booking = {
    recordLocator: story.recordLocator,
    bookedDate: timeText(new Date(now.getTime() - 40 * DAY)),
    expirationDate: timeText(new Date(now.getTime() + 365 * DAY)),
    currencyCode: 'CAD',
    passengers,
    contacts: passengers.slice(0, 1).map(passenger => contactFor(passenger, 'P')),
    journeys: [],
    payments: [],
    comments: [],
    partnerLocators: [],
  };
  story.write(booking, desk);
  payByCard(booking);
  story.leaveUnpaid?.(booking);
  confirmChanges(booking);
  return booking;
}

function payByCard(booking: Booking): void {
  const paidAt = new Date(`${booking.bookedDate}Z`);
  const { balanceDue, pointsBalanceDue } = balanceOf(booking);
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

function hoursAfter(date: Date, hours: number): Date {
  return new Date(date.getTime() + hours * HOUR);
}
