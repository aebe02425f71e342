import { BrevanProductClasses } from '@/model/codes';
import { type ChangeOptionEnum, FlightStatus, SegmentType } from '@/model/enumerations';
import type { Booking, BusinessRulesByRecordLocator, ChangeFlightCardModel } from '@/model/records';
import { getFlightChangeSeatsTotal } from '@/model/seats';
import { filterOptionals } from '@/model/utilities';
import { getChangeFlight, type NavigationIdentifier, reduxStore, type RouteParams } from '@/state';

import { loadBookingDetails } from '../bookingDetails/loadBookingDetails';
import { getBookingTrips, makeTrip } from '../bookings/bookingTrips';
import { getJourneyProductIdentifier } from '../trips/journeySegments';
import {
  type ChangedJourney,
  isAnySeatMissing,
  leaveOutCancelled,
  listChangedJourneys,
} from './changedJourneys';

type SelectedFlights = RouteParams[typeof NavigationIdentifier.SelectedFlightsScreen]['change'];

/** The way out and the way back as they will be; nothing when the booking in state does not have their changes. */
export async function loadSelectedFlights(booking: Booking): Promise<SelectedFlights> {
  const { originalBooking, changeOptionSelection: options = {} } = getChangeFlight(
    reduxStore.getState(),
  );
  if (!originalBooking || originalBooking.recordLocator !== booking.recordLocator) return undefined;
  const changed = listChangedJourneys({ booking, originalBooking, options });
  if (!changed) return undefined;

  // The airline's rules are those of the saved journeys, and found by their places.
  const wholeBooking = { ...booking, journeys: changed.map(({ journey }) => journey) };
  const { directions, businessRules } = await loadDirections(
    wholeBooking,
    chooseDirections(changed, options),
  );
  const [departure, wayBack] = directions;
  return {
    originalBooking,
    departureFlight: departure?.flight,
    returnFlight: wayBack?.flight,
    hasChangeFee: hasChangeFee(originalBooking, directions, businessRules),
    seatCredit: isAnySeatMissing(changed) ? Math.max(0, -getNewSeatsTotal(booking)) : undefined,
  };
}

/** What the seats of the new flights cost beyond those of the flights replaced: less than nothing is a credit. */
export function getNewSeatsTotal(booking: Booking): number {
  const { originalBooking = booking, changeOptionSelection = {} } = getChangeFlight(
    reduxStore.getState(),
  );
  return getFlightChangeSeatsTotal({
    booking,
    savedBooking: leaveOutCancelled(originalBooking, changeOptionSelection),
  });
}

/** Like booking details: a journey in between takes the place of the way out when it was chosen there. */
function chooseDirections(
  changed: readonly ChangedJourney[],
  options: Readonly<Record<string, ChangeOptionEnum>>,
): ChangedJourney[] {
  const [first, ...others] = changed.filter(
    ({ original }) => original.segments[0]?.segmentType !== SegmentType.Passive,
  );
  const last = others.pop();
  const between = others.find(({ original }) => (original.journeyKey ?? '') in options);
  return [between ?? first, last].filter(filterOptionals);
}

interface Direction extends ChangedJourney {
  flight: ChangeFlightCardModel;
}

async function loadDirections(booking: Booking, chosen: readonly ChangedJourney[]) {
  const { userTrips } = await getBookingTrips(booking);
  const trips = await Promise.all(
    chosen.map(
      ({ journey }) =>
        userTrips.find(trip => trip.journey === journey) ?? makeTrip(booking, journey),
    ),
  );
  const details = await loadBookingDetails(trips.filter(filterOptionals), true);
  const directions = chosen.flatMap((direction): Direction[] => {
    const found = details?.trips.find(({ card }) => card.trip.journey === direction.journey);
    if (!found) return [];
    const ownStatus = userTrips.includes(found.card.trip) ? found.status : FlightStatus.Completed;
    const flight = { ...found.changeFlightCard, status: direction.status ?? ownStatus };
    return [{ ...direction, flight }];
  });
  return { directions, businessRules: details?.businessRules };
}

const FARES_WITH_CHANGE_FEE = [BrevanProductClasses.Holdra, BrevanProductClasses.Flexible];

function hasChangeFee(
  originalBooking: Booking,
  directions: readonly Direction[],
  businessRules: BusinessRulesByRecordLocator | undefined,
): boolean {
  if (directions.some(({ flight }) => flight.isIrop)) return false;
  return directions.some(({ original, status, flight }) => {
    if (status !== FlightStatus.Pending || flight.isComplimentaryChange) return false;
    const fare = getJourneyProductIdentifier(originalBooking, original, businessRules);
    return FARES_WITH_CHANGE_FEE.some(name => fare.includes(name));
  });
}
