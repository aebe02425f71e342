import { authenticateUser } from '@/domain/account';
import { loadBookingDetails } from '@/domain/bookingDetails';
import { fetchBookingRetrieve, getBookingTrips, openBookingDetails } from '@/domain/bookings';
import { fetchRulesIfPossible } from '@/domain/businessRules';
import {
  changeFlights,
  getDirection,
  loadDayOfFlights,
  openChangeFlight,
  openFlightResults,
  openSelectedFlights,
} from '@/domain/changeFlight';
import { type CheckInStep, loadTripExtras, openCheckIn, STEP_SCREENS } from '@/domain/checkIn';
import {
  loadJourneyBags,
  openAddBags,
  openBundleSelection,
  openCarryOnBaggage,
  openCheckedBaggage,
} from '@/domain/extras';
import { getJourneys } from '@/domain/flights';
import { openPaymentDetails, openPaymentReview } from '@/domain/payment';
import { openSeatSelection } from '@/domain/seats';
import { loadFlightDetails } from '@/domain/trips';
import { getBalanceDue, getPassengerKeys } from '@/model/bookings';
import { addTimespan } from '@/model/dates';
import { ChangeOptionEnum, FareType, PaymentFlowType, PaymentType } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';
import { phone } from '@/platform/phone.web';
import {
  checkInPassengersSelected,
  navigationContainer,
  NavigationIdentifier,
  openScreen,
  reduxStore,
  replaceScreen,
  returnToTabs,
  type RouteParams,
  toggles,
} from '@/state';

// All travellers in the sandbox have this last name and password.
const LAST_NAME = 'Reed';
const PASSWORD = 'Brevan123';

/** Screens that need preparation before they open. All others get the parameters of the URL and the trip. */
const SCREEN_OPENERS: Partial<Record<NavigationIdentifier, (trip: UserTrip) => unknown>> = {
  [NavigationIdentifier.BookingDetailsScreen]: trip =>
    openBookingDetails(trip.booking, trip.journeyKey),
  [NavigationIdentifier.CancellationProcessedScreen]: ({ booking }) =>
    openScreen(NavigationIdentifier.CancellationProcessedScreen, {
      booking,
      hasTrips: true,
      refundAmount: 125,
      refundPoints: 500,
      isTravelCredits: false,
      isApproved: false,
      paymentCardType: PaymentType.VISA,
      isAgentBooking: false,
    }),
  [NavigationIdentifier.ChangeFlightScreen]: async trip =>
    openChangeFlight(trip.booking, await loadFlights(trip)),
  [NavigationIdentifier.ChangeFlightResultsScreen]: openResults,
  [NavigationIdentifier.SelectedFlightsScreen]: openMovedFlight,
  ...Object.fromEntries(
    STEP_SCREENS.map(screen => [screen, (trip: UserTrip) => openCheckInStep(trip, screen)]),
  ),
  [NavigationIdentifier.CheckInPassengerSelectionScreen]: trip =>
    openCheckIn(trip, NavigationIdentifier.HomeScreen),
  [NavigationIdentifier.BundleSelectionScreen]: async trip => {
    await openCheckInStep(trip, NavigationIdentifier.CustomizeYourTripScreen);
    await openBundleSelection(trip.booking);
  },
  [NavigationIdentifier.FlightDetailsScreen]: openFlightDetails,
  [NavigationIdentifier.FlightStatusResultsScreen]: openFlightStatus,
  [NavigationIdentifier.PaymentReviewScreen]: ({ booking }) =>
    openPaymentReview({ flowType: PaymentFlowType.ManageBooking, booking }),
  [NavigationIdentifier.AddBagsScreen]: trip => openAddBags(trip),
  [NavigationIdentifier.CheckedBaggageScreen]: trip => openBags(trip, openCheckedBaggage),
  [NavigationIdentifier.CarryOnBaggageScreen]: trip => openBags(trip, openCarryOnBaggage),
  [NavigationIdentifier.SeatSelectionScreen]: ({ booking }) =>
    openSeatSelection({
      booking,
      selectedJourneyKeys: booking.journeys.flatMap(({ journeyKey }) => journeyKey ?? []),
      fareType: FareType.Unavailable, // the screen finds out the fare type itself
    }),
  [NavigationIdentifier.PaymentDetailsScreen]: ({ booking }) =>
    openPaymentDetails({ flowType: PaymentFlowType.ManageBooking, booking }),
  [NavigationIdentifier.PaymentSuccessScreen]: ({ booking }) =>
    openScreen(NavigationIdentifier.PaymentSuccessScreen, {
      flowType: PaymentFlowType.ManageBooking,
      booking,
      paymentType: PaymentType.VISA,
      amount: getBalanceDue(booking),
    }),
};

/** Parameters that some screens need, and that neither the URL nor the trip contains. */
const DEFAULT_PARAMS: Partial<RouteParams> = {
  [NavigationIdentifier.AccountAddressScreen]: { addresses: [] },
  [NavigationIdentifier.AccountTravelIdentificationScreen]: { documents: [] },
  [NavigationIdentifier.AddTravelIdScreen]: { documents: [] },
  [NavigationIdentifier.MyAccountAddAddressScreen]: { addresses: [] },
  [NavigationIdentifier.RetrieveBookingScreen]: { journeyKeys: [], recordLocators: [] },
};

/**
 * Sets up the app from the URL. `/?playground` turns on a part of the app that is not released yet. The other parameters are used
 * like this: `/?language=fr`, `/?network=offline`, `/?screen=bookingDetails&booking=FAMILY` or
 * `/?screen=myAccount&member=kim@brevan.test`.
 */
export function openScreenFromUrl() {
  const urlParams = new URLSearchParams(location.search);
  for (const [name, value] of urlParams) {
    if (value === '') Object.assign(toggles, { [name]: true });
  }
  phone.locale = urlParams.get('language') ?? phone.locale;
  if (urlParams.get('network') === 'offline') phone.network = 'offline';
  const screen = urlParams.get('screen');
  if (screen === null) return;
  const stopListening = navigationContainer.addListener('ready', () => {
    stopListening(); // the navigator is also ready again after a change of language
    openDirectly(screen, urlParams).catch((error: Error) => window.alert(error.message));
  });
}

async function openDirectly(name: string, urlParams: URLSearchParams) {
  const screens = Object.values(NavigationIdentifier);
  const screen = screens.find(route => route === name);
  if (!screen) throw new Error(`There is no screen "${name}", only: ${screens.join(', ')}.`);

  const member = urlParams.get('member');
  if (member !== null) await signIn(member);
  const recordLocator = urlParams.get('booking');
  const trip = recordLocator === null ? undefined : await findTrip(recordLocator);

  returnToTabs(); // skips the greeting
  const opener = SCREEN_OPENERS[screen];
  const defaults =
    screen in DEFAULT_PARAMS ? DEFAULT_PARAMS[screen as keyof RouteParams] : undefined;
  if (opener && trip) await opener(trip);
  else
    openScreen(screen, ...([{ ...defaults, ...Object.fromEntries(urlParams), ...trip }] as never));
}

async function loadTrips({ booking }: UserTrip) {
  const { userTrips } = await getBookingTrips(booking);
  const details = await loadBookingDetails(userTrips);
  return details?.trips ?? [];
}

const loadFlights = async (trip: UserTrip) =>
  (await loadTrips(trip)).map(({ changeFlightCard }) => changeFlightCard);

/** Selects all flights that can be changed, and lists the flights that can replace the first one. */
async function openResults(trip: UserTrip) {
  const { booking } = trip;
  const flights = (await loadFlights(trip)).filter(({ canChangeFlight }) => canChangeFlight);
  const modifications = flights.map(flight => ({
    direction: getDirection(booking, flight),
    flight,
    option: ChangeOptionEnum.Change,
  }));
  await openFlightResults({ booking, modifications });
}

/** Opens the page that shows the flights after a change. The last flight is moved by a day. */
async function openMovedFlight(trip: UserTrip) {
  const { booking } = trip;
  const flight = (await loadFlights(trip)).at(-1);
  const businessRules = await fetchRulesIfPossible(booking.recordLocator);
  if (!flight || !businessRules) throw new Error('No flight can be changed.');
  const nextDay = addTimespan(flight.departureTimeEstimated, { days: 1 });
  const direction = getDirection(booking, flight);
  const search = { booking, businessRules, direction, flight };
  const [offer] = (await loadDayOfFlights(search, nextDay)).flights;
  const fare = offer?.classicFares[0];
  if (!offer || !fare) throw new Error('Nothing is for sale on the next day.');
  const chosen = { flight: offer, fare };
  const modification = { direction, flight, option: ChangeOptionEnum.Change, chosen };
  await openSelectedFlights(await changeFlights(booking, [modification]));
}

async function openFlightDetails(trip: UserTrip) {
  const [shown] = await loadTrips(trip);
  if (!shown) throw new Error('The booking has no flight.');
  const details = await loadFlightDetails({ ...shown.card, status: shown.status });
  openScreen(NavigationIdentifier.FlightDetailsScreen, details);
}

/** Shows all flights on the trip's route that day. */
async function openFlightStatus({ origin, destination, departure }: UserTrip) {
  const date = departure.slice(0, 'yyyy-MM-dd'.length);
  openScreen(NavigationIdentifier.FlightStatusResultsScreen, {
    statusInfo: { flyingFrom: origin, flyingTo: destination, date },
    journeys: await getJourneys({ beginDate: date, origin, destination }),
    isThrough: false,
  });
}

/** Opens a step of the check-in for all passengers, without the steps before it. */
async function openCheckInStep(trip: UserTrip, screen: CheckInStep['screen']) {
  await openCheckIn(trip, NavigationIdentifier.HomeScreen);
  const everybody = getPassengerKeys(trip.booking);
  reduxStore.dispatch(checkInPassengersSelected(everybody));
  await loadTripExtras();
  replaceScreen(screen, { paxIndex: 0 });
}

async function openBags(
  { booking, journeyKey = '' }: UserTrip,
  open: typeof openCheckedBaggage,
): Promise<void> {
  const passengerKeys = getPassengerKeys(booking);
  const isChangeFlightFlow = false;
  const bags = await loadJourneyBags({ booking, journeyKey, passengerKeys, isChangeFlightFlow });
  await open({ bags, isChangeFlightFlow, passedJourneyKeys: [], isBookingChanged: false });
}

async function signIn(userName: string) {
  if (!(await authenticateUser(userName, PASSWORD))) throw new Error(`${userName} is no member.`);
}

async function findTrip(recordLocator: string): Promise<UserTrip> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, LAST_NAME);
  if (!userTrips[0]) throw new Error(`No trip is ahead in a booking ${recordLocator}.`);
  return userTrips[0];
}
