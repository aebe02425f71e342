import { isPassiveJourney } from '@/model/bookings';
import { hasNewChangeFee } from '@/model/changeFlight';
import { type ChangeOptionEnum, FlightStatus } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel } from '@/model/records';
import { getFlightChangeSeatsTotal } from '@/model/seats';
import { filterOptionals } from '@/model/utilities';
import { getChangeFlight, type NavigationIdentifier, reduxStore, type RouteParams } from '@/state';

import { loadBookingDetails } from '../bookingDetails/loadBookingDetails';
import { getBookingTrips, makeTrip } from '../bookings/bookingTrips';
import { getSettledBooking } from '../bookings/savedBooking';
import {
  type ChangedJourney,
  isAnySeatMissing,
  listChangedJourneys,
  omitCancelledJourneys,
} from './changedJourneys';

type SelectedFlights = RouteParams[typeof NavigationIdentifier.SelectedFlightsScreen]['change'];

/** The outbound and the return flight after the change. Undefined if the session's booking does not have the change. */
export async function loadSelectedFlights(booking: Booking): Promise<SelectedFlights> {
  const { originalBooking, changeOptionSelection: options = {} } = getChangeFlight(
    reduxStore.getState(),
  );
  if (!originalBooking || originalBooking.recordLocator !== booking.recordLocator) return undefined;
  const changed = listChangedJourneys({ booking, originalBooking, options });
  if (!changed) return undefined;

  // The airline's rules are for the saved journeys, and are found by position. So put each new journey in the old one's place.
  const wholeBooking = { ...booking, journeys: changed.map(({ journey }) => journey) };
  const [departureFlight, returnFlight] = await loadChangeFlightCards(
    wholeBooking,
    chooseDirections(changed, options),
  );
  return {
    originalBooking,
    departureFlight,
    returnFlight,
    hasChangeFee: hasNewChangeFee(booking, originalBooking),
    seatCredit: isAnySeatMissing(changed) ? Math.max(0, -getNewSeatsTotal(booking)) : undefined,
  };
}

/** What the seats on the new flights cost, minus what was paid for seats on the replaced ones. Negative if it is a credit. */
export function getNewSeatsTotal(booking: Booking): number {
  const { originalBooking = booking, changeOptionSelection: options = {} } = getChangeFlight(
    reduxStore.getState(),
  );
  const settledBooking = getSettledBooking(booking.recordLocator) ?? originalBooking;
  return getFlightChangeSeatsTotal({
    booking,
    settledBooking: omitCancelledJourneys(settledBooking, { originalBooking, options }),
  });
}

/**
 * The first and the last journey, as in the booking details. If the change concerns a journey in between, that journey replaces
 * the first.
 */
function chooseDirections(
  changed: readonly ChangedJourney[],
  options: Readonly<Record<string, ChangeOptionEnum>>,
): ChangedJourney[] {
  const [first, ...others] = changed.filter(({ original }) => !isPassiveJourney(original));
  const last = others.pop();
  const between = others.find(({ original }) => (original.journeyKey ?? '') in options);
  return [between ?? first, last].filter(filterOptionals);
}

async function loadChangeFlightCards(booking: Booking, chosen: readonly ChangedJourney[]) {
  const { userTrips } = await getBookingTrips(booking);
  const trips = await Promise.all(
    chosen.map(
      ({ journey }) =>
        userTrips.find(trip => trip.journey === journey) ?? makeTrip(booking, journey),
    ),
  );
  const details = await loadBookingDetails(trips.filter(filterOptionals));
  return chosen.flatMap(({ journey, status }): ChangeFlightCardModel[] => {
    const found = details?.trips.find(({ card }) => card.trip.journey === journey);
    if (!found) return [];
    const ownStatus = userTrips.includes(found.card.trip) ? found.status : FlightStatus.Completed;
    return [{ ...found.changeFlightCard, status: status ?? ownStatus }];
  });
}
