import { isPassiveJourney } from '@/model/bookings';
import { FlightDirection } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel, FlightModification } from '@/model/records';
import { flightChangeLeft, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { openBookingDetails } from '../bookings/openBookingDetails';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { prefetchClientToken } from '../common/requests';

/**
 * Opens the page on which the traveller changes or cancels one or two flights. `booking` is the session's booking, without
 * unpaid extras. The choices of an earlier flight change are deleted.
 */
export async function openChangeFlight(
  booking: Booking,
  flights: readonly ChangeFlightCardModel[],
): Promise<void> {
  prefetchClientToken('flightAvailability');
  prefetchClientToken('flightChange');
  const inState = await withExpectedBooking(booking, async now => now);
  reduxStore.dispatch(flightChangeLeft());
  openScreen(NavigationIdentifier.ChangeFlightScreen, {
    booking: inState,
    ...assignDirections(inState, flights),
  });
}

/** A single flight may be the return flight, if the outbound flight is over. */
export function assignDirections(
  booking: Booking,
  [first, second]: readonly ChangeFlightCardModel[],
): { departureFlight?: ChangeFlightCardModel; returnFlight?: ChangeFlightCardModel } {
  const isWayBack = first && !second && getDirection(booking, first) === FlightDirection.Inbound;
  return isWayBack ? { returnFlight: first } : { departureFlight: first, returnFlight: second };
}

/** For the airline, only the first of its own journeys is outbound. All others are inbound. */
export function getDirection(
  { journeys }: Booking,
  { journeyKey }: ChangeFlightCardModel,
): FlightDirection {
  const wayOut = journeys.find(journey => !isPassiveJourney(journey));
  return journeyKey === wayOut?.journeyKey ? FlightDirection.Outbound : FlightDirection.Inbound;
}

/**
 * Only the last flight is shown as the return. A flight in between is shown as outbound, although it is inbound for the airline.
 */
export function isReturnFlight(
  { journeyKey }: ChangeFlightCardModel,
  modifications: readonly FlightModification[],
): boolean {
  const last = modifications.at(-1);
  return last?.flight.journeyKey === journeyKey && last.direction === FlightDirection.Inbound;
}

/** Ends the flight change, and opens the details of the saved booking. */
export function leaveChangeFlight(booking: Booking): void {
  reduxStore.dispatch(flightChangeLeft());
  openBookingDetails(booking);
}
