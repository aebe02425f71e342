import { convertToTimeZone } from '@/model/dates';
import type { Booking, FlightModification } from '@/model/records';
import { NavigationIdentifier, pushScreen } from '@/state';

import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { getTimeZone } from '../reference/stations';
import { clampDay, loadDayOfFlights, loadSearchedRoute, loadSelectableDays } from './flightOffers';
import {
  findNeighbouringFlights,
  isNewFlightMissing,
  type StationTime,
} from './neighbouringFlights';

interface FlightChange {
  /** The saved booking. */
  booking: Booking;
  /** One for each direction, with the new flights that are already chosen. */
  modifications: readonly FlightModification[];
}

/**
 * Opens the page on which the traveller chooses the next new flight. From there, the traveller can go back and choose the previous
 * flight again.
 */
export async function openFlightResults(
  { booking, modifications }: FlightChange,
  rulesRequest = fetchRulesIfPossible(booking.recordLocator),
): Promise<void> {
  const next = modifications.find(isNewFlightMissing);
  if (!next) throw new Error('There is no new flight to choose');
  const { direction, flight } = next;
  const businessRules = await rulesRequest;
  if (!businessRules)
    throw new Error('The business rules are missing, so the selectable flights are unknown');
  const neighbours = findNeighbouringFlights(booking.journeys, modifications, flight.journeyKey);
  const [earliestDeparture, latestArrival] = await Promise.all([
    loadInstant(neighbours.arrivalBefore),
    loadInstant(neighbours.departureAfter),
  ]);
  const search = {
    booking,
    businessRules,
    direction,
    flight,
    earliestDeparture,
    latestArrival,
  };
  const days = await loadSelectableDays(search);
  const [firstDay, route] = await Promise.all([
    loadDayOfFlights(search, clampDay(flight.departureTimeEstimated, days)),
    loadSearchedRoute(search),
  ]);
  pushScreen(NavigationIdentifier.ChangeFlightResultsScreen, {
    search,
    route,
    modifications,
    days,
    firstDay,
  });
}

const loadInstant = async (moment: StationTime | undefined): Promise<Date | undefined> =>
  moment && convertToTimeZone(await getTimeZone(moment.station), moment.time);
