import { FlightDirection } from '@/model/enumerations';
import { isPassiveJourney } from '@/model/bookings';
import type { Booking, ChangeFlightCardModel, FlightModification } from '@/model/records';
import { flightChangeLeft, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { openBookingDetails } from '../bookings/openBookingDetails';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { prefetchClientToken } from '../common/requests';

/**
 * Lets the traveller change or cancel one or two flights. The booking is the one in state, without unpaid extras. What
 * was chosen in an earlier change is forgotten.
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

/** A flight that is alone may be the way back, when the way out was flown some days ago. */
export function assignDirections(
  booking: Booking,
  [first, second]: readonly ChangeFlightCardModel[],
): { departureFlight?: ChangeFlightCardModel; returnFlight?: ChangeFlightCardModel } {
  const isWayBack = first && !second && getDirection(booking, first) === FlightDirection.Inbound;
  return isWayBack ? { returnFlight: first } : { departureFlight: first, returnFlight: second };
}

/** To the airline, every journey but the first of its own is a way back. */
export function getDirection(
  { journeys }: Booking,
  { journeyKey }: ChangeFlightCardModel,
): FlightDirection {
  const wayOut = journeys.find(journey => !isPassiveJourney(journey));
  return journeyKey === wayOut?.journeyKey ? FlightDirection.Outbound : FlightDirection.Inbound;
}

/** Only the last of the flights is called the return: one in between stands in place of the way out. */
export function isReturnFlight(
  { journeyKey }: ChangeFlightCardModel,
  modifications: readonly FlightModification[],
): boolean {
  const last = modifications.at(-1);
  return last?.flight.journeyKey === journeyKey && last.direction === FlightDirection.Inbound;
}

/** Ends the change of a booking's flights, and shows the booking as it is saved. */
export function leaveChangeFlight(booking: Booking): void {
  reduxStore.dispatch(flightChangeLeft());
  openBookingDetails(booking);
}
