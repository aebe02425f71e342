import { addTimespan } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { getFlightStatus, isOperatedByBrevan } from '@/model/flights';
import { getLastLegOrSegment, isDeparturePast } from '@/model/questions';
import type { Booking, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { fanOut } from '@/services/request';

import { findStoredFlight } from '../flights/storedFlights';
import { findFlightInformation } from '../trips/liveFlights';
import { getBookingTrips } from './bookingTrips';

/** A flight that is later than this is taken to have left. */
const LONGEST_DELAY = { days: 1 };

/**
 * An hour after a flight should have left, its trip is no longer among those to come. The phone may not have heard that
 * it is late: this asks, unless it has heard that the flight has left. The answers are stored, where the lists read them.
 */
export async function askAboutLateFlights(bookings: readonly Booking[]): Promise<void> {
  const found = await fanOut(bookings, booking => getBookingTrips(booking));
  const trips = found.flatMap(({ userTrips }) => userTrips);
  await fanOut(trips.filter(mayBeWaiting), askAboutLastFlight);
}

const mayBeWaiting = ({ lastDeparture }: UserTrip) =>
  isDeparturePast(lastDeparture) && addTimespan(lastDeparture, LONGEST_DELAY) > clock.now();

async function askAboutLastFlight({ connectedJourneys }: UserTrip): Promise<void> {
  const journey = connectedJourneys.at(-1);
  const segment = journey?.segments.at(-1);
  if (!segment || !isOperatedByBrevan(segment)) return;
  const { designator } = getLastLegOrSegment(journey) ?? segment;
  const known = getFlightStatus(await findStoredFlight(segment, designator));
  const hasLeft = known === FlightStatus.Departed || known === FlightStatus.Arrived;
  if (!hasLeft) await findFlightInformation(segment, designator);
}
