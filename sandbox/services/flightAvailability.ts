/*
 * Answers the searches a traveller makes to move a journey to other flights. parseSearch ties the
 * query to an existing journey of the booking, whose terms then decide which products and free
 * moves are on offer. getOffersOnDate turns a date into bookable flights with fares, and both
 * endpoints build on it: one lists the selected day in full and the week's cheapest fares, the
 * other only the week. Each request needs a client token and a reservation token.
 */
import { roundToCents, sumCharges } from '../airline/amounts';
import { checkInWindow } from '../airline/checkIn';
import { FLIGHT_TYPES } from '../airline/codes';
import { requireFound } from '../airline/find';
import {
  getDirection,
  getFareCharges,
  getJourneyFlights,
  getJourneysOnDate,
  getOwnJourneys,
  getRoute,
} from '../airline/journeys';
import { type Flight, isInternational } from '../airline/schedule';
import { getFareKey, getSellKey } from '../airline/sellKeys';
import {
  getJourneyTerms,
  getMovePrice,
  getOfferedProducts,
  type JourneyTerms,
} from '../airline/terms';
import { addDays, MINUTE, serializeTime } from '../airline/time';
import type { World } from '../airline/world';
import { PRODUCTS } from '../data/prices';
import { STATIONS } from '../data/stations';
import {
  type Call,
  type Endpoint,
  endpoint,
  getDateParameter,
  getQueryParameter,
  json,
} from '../http/call';
import { InvalidRequest } from '../refusals';
import { withClient, withSession } from './access';

/** On flights that leave at this time or later, the front cabin is full. */
const FRONT_CABIN_FULL_FROM = '21:00';

const FRONT_CABIN_GROUP = 3;

const FARE_AVAILABILITY = { Available: 0, None: 1, SoldOut: 2 };

/** The app shows the fares of a week, with the selected day in the middle. */
const LOW_FARE_DAYS = [-3, -2, -1, 0, 1, 2, 3];

export const flightAvailability: Endpoint[] = withClient(
  'flightAvailability',
  withSession([
    endpoint('GET', 'FlightAvailability/lowfare/:recordLocator', call => {
      const search = parseSearch(call, call.param('recordLocator'));
      const days = buildLowFares(search).map(day => ({
        ...day,
        inboundOutbound: search.direction,
      }));
      return json({ success: true, result: { lowFareAvailability: days } });
    }),

    endpoint('GET', 'FlightAvailability/:recordLocator', call => {
      const search = parseSearch(call, call.param('recordLocator'));
      const item = {
        ...buildStationFields(search.origin, search.destination),
        inboundOutbound: search.direction,
        selectedDepartureDate: `${search.date}T00:00:00`,
        flightSearchType: Number(getQueryParameter(call, 'flightType')),
        availableJourneys: getOffersOnDate(search, search.date).map(buildAvailableJourney),
        lowFareAvailability: buildLowFares(search),
      };
      return json({ success: true, error: null, result: [item] });
    }),
  ]),
);

interface Search {
  world: World;
  origin: string;
  destination: string;
  date: string;
  currencyCode: string;
  direction: number;
  /** The terms of the journey that is to be changed. */
  terms: JourneyTerms;
}

interface Offer {
  flights: Flight[];
  fares: ReturnType<typeof buildFareResponse>[];
}

function parseSearch(call: Call<never>, recordLocator: string): Search {
  const { world } = call;
  const direction = Number(getQueryParameter(call, 'GetByDirection'));
  const origin = getQueryParameter(call, 'departureStation');
  const destination = getQueryParameter(call, 'arrivalStation');
  getQueryParameter(call, 'PassengerCountAdult');
  const booking = requireFound(world.bookings.get(recordLocator), 'Booking');
  // Direction and route must both match. Return trips are the reason: a search for the outbound
  // direction with the stations of the way back finds nothing and is refused below.
  const journey = getOwnJourneys(booking).find(
    it =>
      getDirection(booking, it) === direction &&
      getRoute(getJourneyFlights(world.schedule, it)) === `${origin}-${destination}`,
  );
  if (!journey) {
    const wanted = `from ${origin} to ${destination} in direction ${direction}`;
    throw new InvalidRequest(400, `${recordLocator} has no journey ${wanted}.`);
  }
  return {
    world,
    direction,
    currencyCode: booking.currencyCode,
    origin,
    destination,
    date: getDateParameter(call, 'departureDate'),
    terms: getJourneyTerms(world, booking, journey),
  };
}

/** The journeys that can still be booked on a date, with the fares that the traveller may choose. */
function getOffersOnDate(search: Search, date: string): Offer[] {
  const { world, origin, destination, currencyCode, terms } = search;
  const now = world.clock.now();
  // The products depend on the date as well as on the journey's terms, so they are looked up again
  // for each day of the week.
  const productClasses = getOfferedProducts(terms, date);
  // One cancelled or closed flight rules out a whole connection, while check-in that has not
  // opened yet does no harm. Journeys whose fares are all gone stay in the result with an empty
  // list, because buildLowFares needs them to tell a sold-out day from a day without flights.
  return getJourneysOnDate(world.schedule, date, origin, destination)
    .filter(flights =>
      flights.every(flight => !flight.isCancelled && checkInWindow(flight, now) !== 'closed'),
    )
    .map(flights => {
      // Cutting 11 characters removes the date and the "T". The rest compares as text: "21:00:00"
      // is not less than "21:00", so a departure at nine sharp counts as full, while "20:55:00"
      // does not. One late flight is enough to affect the whole connection.
      const isFrontFull = flights.some(
        ({ departure }) => departure.slice(11) >= FRONT_CABIN_FULL_FROM,
      );
      const fares = productClasses.flatMap(productClass => {
        const isDowngraded =
          isFrontFull && PRODUCTS[productClass]?.includesSeats === FRONT_CABIN_GROUP;
        // A fare covers the entire journey, so being sold out on one flight removes it from all of
        // them. Returning an empty array makes flatMap skip the product.
        if (flights.some(({ soldOutFares }) => soldOutFares.includes(productClass))) return [];
        // If the front cabin is full, its fares are offered with a seat in a lower cabin, but only to passengers whom the airline
        // has already moved to a lower cabin.
        if (isDowngraded && !terms.isDowngraded) return [];
        return buildFareResponse(flights, productClass, { isDowngraded, currencyCode });
      });
      return { flights, fares };
    });
}

function buildLowFares(search: Search) {
  // If the 15th is selected, the result runs from the 12th to the 18th, in that order and without
  // gaps; days without a fare are kept and carry a null fare.
  return LOW_FARE_DAYS.map(days => {
    const date = addDays(search.date, days);
    const offers = getOffersOnDate(search, date);
    const fares = offers.flatMap(offer => offer.fares);
    // Sorting in place is harmless here, since flatMap has just made this array and the offers
    // keep their own order. On equal totals the earlier offer wins. An empty array gives null
    // rather than undefined, so the field remains in the JSON.
    const [cheapest = null] = fares.sort((a, b) => a.totalAmount - b.totalAmount);
    // Applies only if no fare was found: flights without fares mean sold out, no flights at all
    // mean none.
    const withoutFares = offers.length > 0 ? FARE_AVAILABILITY.SoldOut : FARE_AVAILABILITY.None;
    return {
      departureDate: `${date}T00:00:00`,
      isIROPFreeMove: getMovePrice(search.terms, date) === 'free',
      fareAvailability: cheapest ? FARE_AVAILABILITY.Available : withoutFares,
      fare: cheapest,
    };
  });
}

function buildAvailableJourney({ flights, fares }: Offer) {
  const [first] = flights;
  const last = flights.at(-1);
  // A journey of two flights has one stop. For the first segment, index - 1 is -1, which yields
  // undefined and so a null layover.
  return {
    journeySellKey: getSellKey(flights),
    ...buildStationFields(first?.origin, last?.destination),
    flightType: flights.length > 1 ? FLIGHT_TYPES.Connect : FLIGHT_TYPES.NonStop,
    international: flights.some(isInternational),
    std: first?.departure,
    etd: first?.estimatedDeparture,
    sta: last?.arrival,
    eta: last?.estimatedArrival,
    stops: flights.length - 1,
    segments: flights.map((flight, index) => buildSegmentResponse(flight, flights[index - 1])),
    fares,
  };
}

/** A segment has a single leg, so both have the same times. */
function buildSegmentResponse(flight: Flight, previous: Flight | undefined) {
  const { departsAt, arrivesAt } = flight;
  // Computed from the same instants that become etD_UTC and etA_UTC below, not from the departure
  // and arrival strings of the stations.
  const duration = buildDuration(departsAt, arrivesAt);
  const shared = {
    journeySellKey: getSellKey([flight]),
    ...buildStationFields(flight.origin, flight.destination),
    departureStationAmenity: { drinks: true, snacks: true, wifi: flight.aircraft === '295' },
    flightDesignator: { carrierCode: flight.carrierCode, flightNumber: flight.number },
    std: flight.departure,
    etd: flight.estimatedDeparture,
    sta: flight.arrival,
    eta: flight.estimatedArrival,
    duration,
    layover: previous ? buildDuration(previous.arrivesAt, departsAt) : null,
  };
  return {
    ...shared,
    departureStationTerminal: flight.departureTerminal,
    arrivalStationTerminal: flight.arrivalTerminal,
    international: isInternational(flight),
    legs: [
      {
        ...shared,
        etD_UTC: serializeTime(departsAt),
        etA_UTC: serializeTime(arrivesAt),
        estimatedDuration: duration,
        estimatedLayover: shared.layover,
        legInfo: { status: 0, legSSRs: [], equipmentType: flight.aircraft },
      },
    ],
  };
}

/** All amounts are for one passenger. */
function buildFareResponse(
  flights: readonly Flight[],
  productClass: string,
  { isDowngraded, currencyCode }: { isDowngraded: boolean; currencyCode: string },
) {
  const journeySellKey = getSellKey(flights);
  const charges = flights.flatMap(flight => getFareCharges(flight, productClass));
  // Taxes are whatever the total holds beyond the "FarePrice" charges, so a new type of charge
  // that counts towards the sum ends up there. With a total of 113 and fare prices of 100,
  // taxesAmount is 13. The difference is rounded again because subtracting decimals can leave a
  // tiny remainder.
  const totalAmount = roundToCents(sumCharges(charges));
  const baseFareAmount = sumCharges(charges.filter(({ type }) => type === 'FarePrice'));
  return {
    fareSellKey: getFareKey(productClass, flights),
    productClass,
    classOfService: isDowngraded ? 'YD' : 'M',
    fareDiscountCode: null,
    availableFareCharges: charges.map(({ type, code, detail, amount }) => ({
      journeySellKey,
      chargeCode: code,
      chargeDetail: detail,
      chargeType: type,
      chargeClass: null,
      amount,
      currencyCode,
    })),
    baseFareAmount,
    taxesAmount: roundToCents(totalAmount - baseFareAmount),
    totalAmount,
    pointsAmount: charges.find(({ type }) => type === 'FarePoints')?.amount ?? 0,
    availableCount: 9,
    downgraded: isDowngraded,
  };
}

function buildStationFields(origin = '', destination = '') {
  // A station missing from the data makes the request fail here instead of producing a response
  // without names.
  const from = requireFound(STATIONS.get(origin), 'Station');
  const to = requireFound(STATIONS.get(destination), 'Station');
  return {
    departureStation: origin,
    departureStationName: from.city.en,
    departureAirportLongName: `${from.airport} Airport`,
    arrivalStation: destination,
    arrivalStationName: to.city.en,
    arrivalAirportLongName: `${to.airport} Airport`,
  };
}

/**
 * Splits the span into parts that add up. For 1505 minutes: 1 day, 25 % 24 = 1 hour and 5 minutes.
 * Hours therefore stay below 24, and a reader of the result must not ignore the days.
 */
function buildDuration(from: Date, to: Date) {
  const minutes = (to.getTime() - from.getTime()) / MINUTE;
  return {
    days: Math.floor(minutes / (24 * 60)),
    hours: Math.floor(minutes / 60) % 24,
    minutes: minutes % 60,
  };
}
