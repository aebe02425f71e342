import { STATIONS } from '../data/stations';
import { MINUTES_EARLY, type Route, ROUTES, ROUTES_WITH_STOPS } from '../data/timetable';
import { addDays, getInstant, getWallClockTime, MINUTE } from './time';

/** A flight on one date. Times in strings are in the station's local time. */
export interface Flight {
  key: string;
  carrierCode: string;
  number: string;
  origin: string;
  destination: string;
  departure: string;
  arrival: string;
  estimatedDeparture: string;
  estimatedArrival: string;
  /** The estimated times of departure and arrival. */
  departsAt: Date;
  arrivesAt: Date;
  aircraft: string;
  departureTerminal: string | null;
  arrivalTerminal: string | null;
  departureGate: string;
  isCancelled: boolean;
  /** The delay is negative if the flight leaves early. */
  delayMinutes: number;
  reason: { en: string; fr: string } | null;
  /** What the live feed contains in place of the estimated times, such as "--:--". The real feed does not always have a time. */
  liveTime: string | null;
  /** Replaces the flight number, but only in the live feed. If it is empty, the feed leaves the flight out. */
  liveNumber: string | null;
  areBagsSoldOut: boolean;
  /** Seats sold to other travellers, besides those that are sold on every flight. */
  soldSeats: readonly string[];
  /** Product classes that are no longer sold for this flight. */
  soldOutFares: readonly string[];
  /** How many checked bags each passenger can have on this flight. */
  checkedBagLimit: number;
  /** Why passengers may change this flight free of charge although it is still on time, such as an expected storm. */
  advisory: { en: string; fr: string } | null;
}

export type Disruption = Partial<
  Pick<
    Flight,
    | 'isCancelled'
    | 'delayMinutes'
    | 'departureGate'
    | 'reason'
    | 'liveTime'
    | 'liveNumber'
    | 'areBagsSoldOut'
    | 'soldSeats'
    | 'soldOutFares'
    | 'checkedBagLimit'
    | 'advisory'
  > & {
    /** How far the scheduled times are moved on this day. Negative for an earlier departure. */
    movedMinutes: number;
  }
>;

/** The timetable is the same every day, so only disruptions are stored, by flight key. */
export interface Schedule {
  disruptions: Map<string, Disruption>;
}

interface TimetableEntry {
  route: Route;
  number: string;
  /** The number of the leg in a flight with stops, from 1. */
  leg?: number;
  origin: string;
  destination: string;
  time: string;
}

const ENTRIES: readonly TimetableEntry[] = ROUTES.flatMap(route =>
  route.departures.flatMap((time, index) => {
    const [from, to] = route.stations;
    const number = route.number + 2 * index;
    return [
      { route, time, number: String(number), origin: from, destination: to },
      { route, time, number: String(number + 1), origin: to, destination: from },
    ];
  }),
);

const ENTRIES_WITH_STOPS: readonly TimetableEntry[][] = ROUTES_WITH_STOPS.map(legs =>
  legs.map((route, index) => {
    const [origin, destination] = route.stations;
    const [time = ''] = route.departures;
    return { route, time, number: String(route.number), leg: index + 1, origin, destination };
  }),
);

const ENTRIES_BY_DESIGNATOR = new Map(
  [...ENTRIES, ...ENTRIES_WITH_STOPS.flat()].map(entry => [getDesignator(entry), entry]),
);

/** The carrier and number of a flight, such as "QB101". The second leg of a flight with stops is "QB330.2". */
function getDesignator({ route, number, leg }: TimetableEntry): string {
  return `${route.carrierCode}${number}${leg ? `.${leg}` : ''}`;
}

/** Flights that leave on this date in the local time of their origin, earliest first. Leaves out flights with stops. */
export function getFlightsOnDate(
  schedule: Schedule,
  date: string,
  filters: Partial<Pick<Flight, 'origin' | 'destination' | 'carrierCode' | 'number'>> = {},
): Flight[] {
  return ENTRIES.filter(
    ({ route, number, origin, destination }) =>
      (filters.origin ?? origin) === origin &&
      (filters.destination ?? destination) === destination &&
      (filters.carrierCode ?? route.carrierCode) === route.carrierCode &&
      (filters.number ?? number) === number,
  )
    .map(entry => buildFlight(schedule, entry, date))
    .sort((a, b) => a.departure.localeCompare(b.departure));
}

/** Flights with stops that leave on this date, each as a list of its legs. */
export function getFlightsWithStopsOnDate(schedule: Schedule, date: string): Flight[][] {
  return ENTRIES_WITH_STOPS.map(legs => legs.map(entry => buildFlight(schedule, entry, date)));
}

export function getFlight(schedule: Schedule, key: string): Flight {
  const [, year, month, day] = /-(\d{4})(\d\d)(\d\d)$/.exec(key) ?? [];
  return buildFlight(schedule, getTimetableEntry(key), `${year}-${month}-${day}`);
}

/** Keeps earlier disruptions of the flight, because a flight that is reinstated may still be late. */
export function disrupt({ disruptions }: Schedule, { key }: Flight, disruption: Disruption): void {
  disruptions.set(key, { ...disruptions.get(key), ...disruption });
}

/** Takes a flight number and a date, such as "QB101" and "2030-05-02". */
export function getFlightKey(designator: string, date: string): string {
  return `${designator}-${date.replaceAll('-', '')}`;
}

export function nextFlight(
  schedule: Schedule,
  origin: string,
  destination: string,
  after: Date,
): Flight {
  const today = getWallClockTime(getStation(origin).timeZoneCode, after);
  for (const days of [0, 1]) {
    const flight = getFlightsOnDate(schedule, addDays(today, days), { origin, destination }).find(
      ({ departsAt }) => departsAt >= after,
    );
    if (flight) return flight;
  }
  throw new Error(
    `No flight from ${origin} to ${destination} today or tomorrow: see data/timetable.ts`,
  );
}

type DepartureStatus = 'Default' | 'Cancelled' | 'Boarding' | 'Delayed' | 'Departed';

const BOARDING_MINUTES = 30;

export function departureStatus(flight: Flight, now: Date): DepartureStatus {
  const minutesLeft = (flight.departsAt.getTime() - now.getTime()) / MINUTE;
  if (flight.isCancelled) return 'Cancelled';
  if (minutesLeft <= 0) return 'Departed';
  if (minutesLeft <= BOARDING_MINUTES) return 'Boarding';
  return flight.delayMinutes > 0 ? 'Delayed' : 'Default';
}

/** How fees refer to their flight, such as "20300502 QB101". */
export function flightReference(flightKey: string): string {
  const [designator, day] = flightKey.split('-');
  return `${day} ${designator}`;
}

export function getAircraft(flightKey: string): string {
  return getTimetableEntry(flightKey).route.aircraft;
}

export function isInternational(flight: Flight): boolean {
  return getStation(flight.origin).country !== getStation(flight.destination).country;
}

export function getStation(code: string) {
  const station = STATIONS.get(code);
  if (!station) throw new Error(`No station "${code}" in data/stations.ts`);
  return station;
}

function getTimetableEntry(flightKey: string): TimetableEntry {
  const entry = ENTRIES_BY_DESIGNATOR.get(flightKey.split('-')[0] ?? '');
  if (!entry) throw new Error(`No flight "${flightKey}" in data/timetable.ts`);
  return entry;
}

function buildFlight(schedule: Schedule, entry: TimetableEntry, date: string): Flight {
  const { route, number, origin, destination } = entry;
  const designator = getDesignator(entry);
  const key = getFlightKey(designator, date);
  const from = getStation(origin);
  const to = getStation(destination);
  const {
    movedMinutes = 0,
    departureGate = `B${1 + (Number(number) % 30)}`,
    isCancelled = false,
    delayMinutes = -(MINUTES_EARLY[designator] ?? 0),
    reason = null,
    liveTime = null,
    liveNumber = null,
    areBagsSoldOut = false,
    soldSeats = [],
    soldOutFares = [],
    checkedBagLimit = 3,
    advisory = null,
  } = schedule.disruptions.get(key) ?? {};
  const usual = getInstant(from.timeZoneCode, `${date}T${entry.time}:00`).getTime();
  const scheduled = usual + movedMinutes * MINUTE;
  const departsAt = new Date(scheduled + delayMinutes * MINUTE);
  const arrivesAt = new Date(departsAt.getTime() + route.minutes * MINUTE);
  return {
    key,
    carrierCode: route.carrierCode,
    number,
    origin,
    destination,
    departure: getWallClockTime(from.timeZoneCode, new Date(scheduled)),
    arrival: getWallClockTime(to.timeZoneCode, new Date(scheduled + route.minutes * MINUTE)),
    estimatedDeparture: getWallClockTime(from.timeZoneCode, departsAt),
    estimatedArrival: getWallClockTime(to.timeZoneCode, arrivesAt),
    departsAt,
    arrivesAt,
    aircraft: route.aircraft,
    departureTerminal: from.terminal,
    arrivalTerminal: to.terminal,
    departureGate,
    isCancelled,
    delayMinutes,
    reason: isCancelled || delayMinutes > 0 ? reason : null,
    liveTime,
    liveNumber,
    areBagsSoldOut,
    soldSeats,
    soldOutFares,
    checkedBagLimit,
    advisory,
  };
}
