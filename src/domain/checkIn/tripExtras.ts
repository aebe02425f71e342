import { findJourney, shouldAssignSeats } from '@/model/bookings';
import { canBuyBundles, getBundlesOfJourney } from '@/model/bundles';
import { ExternalAncillaryType, PNRStage } from '@/model/enumerations';
import type {
  AncillaryWrapper,
  Booking,
  BookingJourney,
  JourneyRules,
  TripExtras,
} from '@/model/records';
import { getCheckIn, reduxStore, tripExtrasLoaded } from '@/state';

import { getSavedBooking } from '../bookings/savedBooking';
import { loadIfPossible } from '../common/loads';
import { areBagsSsrsAvailableAsync } from '../extras/bagAvailability';
import { discardPendingBundles, getAncillaryAvailability } from '../extras/bundles';
import { fetchSsrInfoAsync } from '../extras/ssrInfo';
import { areSeatsAvailableAsync } from '../seats/seatRequests';
import { getJourneyInfo } from '../trips/journeyInfo';
import { getBusinessRule } from '../trips/journeySegments';
import { listPassengerExtras } from './passengerExtras';
import {
  fetchCheckInBooking,
  requireOngoingCheckIn,
  withCheckInBooking,
} from './withCheckInBooking';

/**
 * Reads the session's booking, and puts what the last step shows into the state of the check-in. Call this whenever the last step
 * is opened or returned to. Throws `UnsavedChangesLost` if what was entered is lost, as `saveStep` does.
 */
export async function loadTripExtras(): Promise<void> {
  const checkIn = getCheckIn(reduxStore.getState());
  const { bookingSnapshot: snapshot, journeyKey = '', selectedPaxKeys } = checkIn;
  const journey = checkIn.booking && findJourney(checkIn.booking, journeyKey);
  if (!checkIn.booking || !journey || !snapshot) throw new Error('There is no check-in');

  const factsRequest = fetchJourneyFacts(checkIn.booking, journey);
  // Missing facts must not keep the traveller from checking in. Seats and bags are then offered, and their own screens show what
  // is wrong.
  const [firstCarrier, isSeatsEnabled, inState] = await Promise.all([
    loadIfPossible(
      factsRequest.then(({ rules }) => findFirstCarrier(rules)),
      undefined,
    ),
    loadIfPossible(factsRequest.then(canChooseSeats), true),
    withCheckInBooking(async checkInBooking => {
      // The first time, discard bundles that were added before this check-in. Later, all pending bundles were chosen during it.
      if (!checkIn.tripExtras)
        await loadIfPossible(discardPendingBundles(checkInBooking), undefined);
      return Promise.all([
        fetchCheckInBooking(),
        loadIfPossible(factsRequest.then(canAddBags), true),
        loadIfPossible(fetchBundlesOnOffer(checkInBooking), undefined),
      ]);
    }),
  ]);
  requireOngoingCheckIn(checkIn);
  const [booking, isBagsEnabled, bundlesOnOffer] = inState;
  const enabled = { isBagsEnabled, isSeatsEnabled };
  const passengers = listPassengerExtras({
    booking,
    snapshot,
    journeyKey,
    selectedPaxKeys,
    ...enabled,
  });
  reduxStore.dispatch(tripExtrasLoaded({ ...enabled, firstCarrier, bundlesOnOffer, passengers }));
}

/** Undefined if the passengers cannot buy bundles. The offers are loaded once, and then kept until the check-in ends. */
async function fetchBundlesOnOffer(booking: Booking): Promise<AncillaryWrapper[] | undefined> {
  const { journeyKey = '', selectedPaxKeys, tripExtras } = getCheckIn(reduxStore.getState());
  // In the session's booking, a paid seat that was exchanged counts as unpaid. So check the saved booking too.
  const saved = getSavedBooking(booking.recordLocator) ?? booking;
  const isOffered = [booking, saved].every(it => canBuyBundles(it, journeyKey, selectedPaxKeys));
  if (!isOffered) return undefined;
  if (tripExtras?.bundlesOnOffer) return tripExtras.bundlesOnOffer;
  const onOffer = await getAncillaryAvailability({
    externalAncillaryType: ExternalAncillaryType.Bundle,
    pnrStage: PNRStage.CheckInMode,
  });
  return getBundlesOfJourney(onOffer, booking, journeyKey);
}

type FetchedJourneyFacts = Awaited<ReturnType<typeof fetchJourneyFacts>>;

async function fetchJourneyFacts(booking: Booking, journey: BookingJourney) {
  const [{ trip, status, businessRules }, ssrInfo] = await Promise.all([
    getJourneyInfo(booking, journey),
    fetchSsrInfoAsync(),
  ]);
  return { trip, status, ssrInfo, rules: getBusinessRule(booking, journey, businessRules) };
}

const canChooseSeats = async ({ trip, status }: FetchedJourneyFacts) =>
  shouldAssignSeats(trip.journey) && areSeatsAvailableAsync(trip.utcDeparture, status);

/** Call this in a step of `withCheckInBooking`, because the request is about the session's booking. */
const canAddBags = async ({ trip, status, ssrInfo, rules }: FetchedJourneyFacts) =>
  areBagsSoldByBrevan(rules) &&
  areBagsSsrsAvailableAsync(ssrInfo, trip.journeyKey, status, trip.booking.recordLocator);

/** On a journey with a partner airline, perhaps only the partner sells bags. */
export function areBagsSoldByBrevan(rules: JourneyRules | undefined): boolean {
  const firstCarrier = findFirstCarrier(rules);
  if (!rules || !firstCarrier) return true;
  return (rules.isQBTicketed && firstCarrier === 'QB') || rules.isInterlineUnilateral;
}

function findFirstCarrier(rules: JourneyRules | undefined): TripExtras['firstCarrier'] {
  if (!rules?.isInterline && !rules?.isCodeShare) return undefined;
  return rules.firstFlightIsQB ? 'QB' : 'OA';
}
