import { findJourney, getChangeFlightDates } from '@/model/bookings';
import {
  convertLowFareAvailabilityToCalendarFare,
  createAvailableFlights,
  type CurrentFlight,
  getCurrentFlight,
} from '@/model/changeFlight';
import {
  DateFormatVariant,
  getClockAt,
  getFormattedDate,
  getStartOfDay,
  toUtc,
  type WallClock,
} from '@/model/dates';
import { getCityName } from '@/model/flights';
import type { CalendarFare, DayOfFlights, ReplacementSearch, SearchedRoute } from '@/model/records';
import { clock } from '@/platform/clock';
import {
  flightAvailabilityEndpoints,
  FlightAvailabilityFlightType,
  type FlightAvailabilityRequest,
} from '@/services/airline';

import { read } from '../common/requests';
import { getAirports } from '../reference/airports';
import { getTimeZone } from '../reference/stations';
import { getBusinessRule } from '../trips/journeySegments';
import { addOperatingCarriers } from './operatingCarriers';

interface SelectableDays {
  minDate: WallClock;
  maxDate: WallClock;
}

/** The first and the last day to which the flight can be moved, in the time zone of its departure station. */
export async function loadSelectableDays(search: ReplacementSearch): Promise<SelectableDays> {
  const { journey, rule, businessRules } = findBookedFlight(search);
  const index = rule ? businessRules.result.accessRules.journeys.indexOf(rule) : 0;
  const timeZone = await getTimeZone(journey.designator?.origin ?? '');
  const getDay = (instant: Date) => getStartOfDay(getClockAt(timeZone, instant));
  const days = getChangeFlightDates(businessRules, index, getDay(clock.now()));
  const { earliestDeparture, latestArrival } = search;
  const minDate = earliestDeparture ? clampDay(getDay(earliestDeparture), days) : days.minDate;
  const maxDate = latestArrival
    ? clampDay(getDay(latestArrival), { ...days, minDate })
    : days.maxDate;
  return { minDate, maxDate };
}

export function clampDay(day: WallClock, { minDate, maxDate }: SelectableDays): WallClock {
  if (toUtc(day) < toUtc(minDate)) return minDate;
  return toUtc(day) > toUtc(maxDate) ? maxDate : day;
}

/**
 * The origin and destination of the search. Connecting flights with a partner are not included, because they are not replaced.
 */
export async function loadSearchedRoute(search: ReplacementSearch): Promise<SearchedRoute> {
  const { origin = '', destination = '' } = findBookedFlight(search).journey.designator ?? {};
  const airports = await getAirports();
  return {
    departureAirportId: origin,
    departureCity: getCityName(origin, airports),
    arrivalAirportId: destination,
    arrivalCity: getCityName(destination, airports),
  };
}

/** All flights of a day that can replace the booked one. */
export async function loadDayOfFlights(
  search: ReplacementSearch,
  date: WallClock,
): Promise<DayOfFlights> {
  const current = getCurrentFlight(findBookedFlight(search));
  const [{ success, error, result }, departure, arrival] = await Promise.all([
    read(
      flightAvailabilityEndpoints.getFlightAvailability,
      buildAvailabilityRequest(search, current, date),
    ),
    getTimeZone(current.origin),
    getTimeZone(current.destination),
  ]);
  if (!success || error) throw new Error(error || 'The airline offers no flights to change to');
  const day = createAvailableFlights({
    date: getStartOfDay(date),
    items: result,
    current,
    currencyCode: search.booking.currencyCode,
    timeZones: { departure, arrival },
    earliestDeparture: search.earliestDeparture,
    latestArrival: search.latestArrival,
  });
  return { ...day, flights: await addOperatingCarriers(day.flights) };
}

/** The lowest fares of the days around a date. */
export async function loadLowFares(
  search: ReplacementSearch,
  date: WallClock,
): Promise<CalendarFare[]> {
  const current = getCurrentFlight(findBookedFlight(search));
  const { success, result } = await read(
    flightAvailabilityEndpoints.lowfareAvailability,
    buildAvailabilityRequest(search, current, date),
  );
  if (!success) throw new Error('The airline does not tell its lowest fares');
  return convertLowFareAvailabilityToCalendarFare(result.lowFareAvailability, current.totalAmount);
}

/** The booked journey, with the airline's rule for it. */
function findBookedFlight({ booking, businessRules, flight }: ReplacementSearch) {
  const journey = findJourney(booking, flight.journeyKey);
  if (!journey) throw new Error('The flight to be changed is no longer in its booking');
  return { journey, rule: getBusinessRule(booking, journey, businessRules), businessRules };
}

function buildAvailabilityRequest(
  { booking, direction }: ReplacementSearch,
  { origin, destination }: CurrentFlight,
  date: WallClock,
): FlightAvailabilityRequest {
  const day = getFormattedDate(getStartOfDay(date), DateFormatVariant.ISO8601FullDate);
  return {
    recordLocator: booking.recordLocator ?? '',
    departureStation: origin,
    arrivalStation: destination,
    departureDate: day,
    returnDate: day,
    flightType:
      booking.journeys.length === 1
        ? FlightAvailabilityFlightType.OneWay
        : FlightAvailabilityFlightType.RoundTrip,
    getByDirection: direction,
    passengerCountAdult: booking.passengers.length,
  };
}
