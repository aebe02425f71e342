import { getCart } from '@/model/cart';
import { FareType, FlightStatus, ShoppingCartType } from '@/model/enumerations';
import type {
  Airport,
  Booking,
  BookingCheckinSettings,
  BusinessRulesByRecordLocator,
  UserTrip,
} from '@/model/records';
import { filterOptionals, noop } from '@/model/utilities';

import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { loadIfPossible } from '../common/loads';
import { getCheckInFacts, getStoredCheckInFacts } from '../eligibility/checkInFacts';
import { omitUnpaidExtras } from '../eligibility/unpaidExtras';
import {
  type BookedLegUpdate,
  fetchTripUpdates,
  getStoredTripUpdates,
} from '../flights/tripUpdates';
import { getAirports } from '../reference/airports';
import { getTripFlightStatus } from '../trips/flightStatus';
import { getBusinessRule } from '../trips/journeySegments';
import {
  buildChangeFlightCardModel,
  buildFlightModel,
  getMixedFareSegments,
  getMixedFareTypeTabs,
  type TripFacts,
} from './buildCardModels';
import type { BookingDetails, TripDetails } from './bookingDetails';
import { getCartBar } from './cartBar';
import { getTripIropInfo } from './iropInfo';

/** The booking details as far as the phone has stored them. Undefined if there is no trip. */
export async function getStoredBookingDetails(
  userTrips: readonly UserTrip[],
  selectedJourneyKey?: string,
): Promise<BookingDetails | undefined> {
  const { trips } = await getStoredShownTrips(userTrips, selectedJourneyKey);
  const booking = trips[0]?.card.trip.booking;
  return booking && { booking, trips, isAnyCancelled: isCancelled(trips), isStored: true };
}

interface LoadOptions {
  /** The key of the trip that the traveller has pressed. */
  selectedJourneyKey?: string;
  /** Called with the stored details while the rest is loading. */
  show?: (details: BookingDetails) => void;
  /**
   * The details that are already shown. Their business rules are used if new ones cannot be loaded, unless flights have changed.
   */
  known?: BookingDetails;
}

/**
 * Loads everything on the booking details page. Undefined if there is no trip. If a request fails, only its part of the details
 * is missing.
 */
export async function loadBookingDetails(
  userTrips: readonly UserTrip[],
  { selectedJourneyKey, show = noop, known }: LoadOptions = {},
): Promise<BookingDetails | undefined> {
  const booking = userTrips[0]?.booking;
  if (!booking) return undefined;

  const airlineDataRequest = fetchAirlineData(userTrips);
  const { airports, trips: storedTrips } = await getStoredShownTrips(userTrips, selectedJourneyKey);
  const cart = getCart({
    booking,
    snapshot: { committedSnapshot: booking },
    shoppingCartType: ShoppingCartType.BookingManagement,
  });
  const details = { booking, cart, cartBar: getCartBar(booking, cart), isStored: false };
  show({ ...details, isAnyCancelled: false, trips: storedTrips.map(hideUnconfirmedFacts) });

  const airlineData = await airlineDataRequest;
  const businessRules = airlineData.businessRules ?? reuseKnownRules(booking, known);
  const bookingFacts = { ...airlineData, businessRules, userTrips, airports };
  const statuses = userTrips.map(trip => getStatus(trip, bookingFacts));
  return {
    ...details,
    trips: await Promise.all(
      storedTrips.map(({ card }) => getTripDetails(card.trip, bookingFacts)),
    ),
    isAnyCancelled: isCancelled(statuses),
    businessRules,
  };
}

async function getStoredShownTrips(userTrips: readonly UserTrip[], selectedJourneyKey?: string) {
  const airports = await loadIfPossible(getAirports(), []);
  const shownTrips = chooseTrips(userTrips, selectedJourneyKey);
  const trips = await Promise.all(shownTrips.map(trip => getStoredTripDetails(trip, airports)));
  return { airports, trips };
}

function reuseKnownRules(booking: Booking, known: BookingDetails | undefined) {
  const listFlights = ({ journeys }: Booking) =>
    journeys.map(({ journeyKey }) => journeyKey).join();
  const isSame = known && listFlights(known.booking) === listFlights(booking);
  return isSame ? known.businessRules : undefined;
}

const isCancelled = (trips: readonly { status?: FlightStatus }[]): boolean =>
  trips.some(({ status }) => status === FlightStatus.Cancelled);

/** The first and the last trip. If the traveller has pressed a trip in between, that trip replaces the first. */
function chooseTrips(userTrips: readonly UserTrip[], selectedJourneyKey?: string): UserTrip[] {
  const [first, ...others] = [...userTrips].sort(
    (one, other) => one.utcDeparture.getTime() - other.utcDeparture.getTime(),
  );
  const last = others.pop();
  const pressed = others.find(({ journeyKey }) => journeyKey === selectedJourneyKey);
  return [pressed ?? first, last].filter(filterOptionals);
}

/**
 * Until the airline responds, the card shows no status, because the stored one may be outdated. It shows the fare that was booked.
 */
const hideUnconfirmedFacts = ({ card, ...trip }: TripDetails): TripDetails => ({
  ...trip,
  card: { ...card, fareType: card.governingFareType ?? card.fareType },
  status: undefined,
});

interface AirlineData {
  businessRules?: BusinessRulesByRecordLocator;
  settings?: BookingCheckinSettings;
  legs: ReadonlyMap<UserTrip, readonly BookedLegUpdate[]>;
}

/** Sends all requests at the same time. The business rules and settings are requested once for all trips. */
async function fetchAirlineData(userTrips: readonly UserTrip[]): Promise<AirlineData> {
  const recordLocator = userTrips[0]?.booking.recordLocator ?? '';
  const [businessRules, settings, legs] = await Promise.all([
    fetchRulesIfPossible(recordLocator),
    loadIfPossible(fetchBookingCheckinSettings(), undefined),
    Promise.all(userTrips.map(async trip => [trip, await fetchTripUpdates(trip)] as const)),
  ]);
  return { businessRules, settings, legs: new Map(legs) };
}

interface BookingFacts extends AirlineData {
  userTrips: readonly UserTrip[];
  airports: readonly Airport[];
}

async function getTripDetails(trip: UserTrip, bookingFacts: BookingFacts): Promise<TripDetails> {
  const { airports, businessRules, settings, legs } = bookingFacts;
  const flightStatus = getStatus(trip, bookingFacts);
  const facts = { trip, airports, businessRules, legs: legs.get(trip) ?? [] };
  const savedTrip = { ...trip, booking: await omitUnpaidExtras(trip.booking) };
  return {
    ...buildCards(facts, flightStatus.status),
    status: flightStatus.status,
    journeyRules: getBusinessRule(trip.booking, trip.journey, businessRules),
    checkInFacts: businessRules
      ? getCheckInFacts({ ...flightStatus, trip: savedTrip, businessRules, settings })
      : await getStoredCheckInFacts(trip),
    iropInfo: getTripIropInfo(trip, bookingFacts),
  };
}

const getStatus = (trip: UserTrip, { businessRules, legs }: AirlineData) =>
  getTripFlightStatus(
    trip,
    getBusinessRule(trip.booking, trip.journey, businessRules),
    legs.get(trip) ?? [],
  );

async function getStoredTripDetails(
  trip: UserTrip,
  airports: readonly Airport[],
): Promise<TripDetails> {
  const legs = await getStoredTripUpdates(trip);
  const { status } = getTripFlightStatus(trip, undefined, legs);
  return {
    ...buildCards({ trip, airports, legs }, status),
    status,
    checkInFacts: await getStoredCheckInFacts(trip),
  };
}

function buildCards(facts: TripFacts, status: FlightStatus | undefined) {
  const card = buildFlightModel(facts);
  const hasTabs = card.fareType === FareType.Mixed;
  const mixedFareTabs = hasTabs
    ? getMixedFareTypeTabs(getMixedFareSegments(card), facts.airports)
    : [];
  return {
    card,
    mixedFareTabs,
    changeFlightCard: buildChangeFlightCardModel({ ...facts, fareTypeTabs: mixedFareTabs, status }),
  };
}
