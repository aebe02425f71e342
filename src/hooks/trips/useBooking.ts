/*
 * Gathers what a screen shows about one trip: its business rules, its flight status and its
 * check-in facts. The settings and the rules are loaded independently, while the flight status
 * waits for the rules, since it is worked out from them. Each answer is kept in state, and its
 * absence is what asks for a load, so a kept answer ends the need and a failed one leaves it open
 * until the screen comes to the front again. Stored bookings are followed as well, so a change to
 * them alters the facts without a new request. Another trip clears the rules and the status but
 * leaves the settings.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import type {
  BookingCheckinSettings,
  BusinessRulesByRecordLocator,
  UserTrip,
} from '@/model/records';

import { getCachedTrip, useStoredBookings } from '../bookings/storedBookings';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { useNewestCallback } from '../common/useNewestCallback';
import { useConnectivity } from '../device/connectivity';
import { fetchTripStatusByLegKeys } from '../flights/tripStatus';
import { type CheckInFacts, getCheckInFacts } from './checkInFacts';
import { getTripFlightStatus, type TripFlightStatus } from './flightStatus';
import { getJourneyRules } from './journeySegments';

/**
 * Stands in when there is no trip, so that callers find the same fields either way. The zero
 * seconds do not mean that check-in has opened, as isAvailableForCheckin is false beside them. A
 * required field added to CheckInFacts must be added here too, or the type check fails.
 */
const NOTHING_KNOWN: CheckInFacts = {
  isAvailableForCheckin: false,
  brevanBusinessRulesCanCheckIn: false,
  isPastCutOff: false,
  isFlyingIn24Hours: false,
  secondsUntilCheckin: 0,
  isBoardingPassReady: false,
  brevanBusinessRulesCanViewBoardingPass: false,
  boardingPassAvailable: false,
  allPassengersCheckedIn: false,
  somePassengersAreInelegibleForOnlineBoardPass: false,
  pendingPassengerMessage: '',
};

/** How a trip stands, filled in step by step while its screen is in front and the phone is online. */
export function useBooking(onError: (error: unknown) => unknown, trip: UserTrip | undefined) {
  // Anything but true counts as offline, including a state that is not known yet, so no load
  // starts before the connection is confirmed.
  const isOnline = useConnectivity().isNetworkConnected === true;
  const bookings = useStoredBookings();
  const [settings, setSettings] = useState<BookingCheckinSettings>();
  const [businessRules, setBusinessRules] = useState<BusinessRulesByRecordLocator>();
  const [flightStatus, setFlightStatus] = useState<TripFlightStatus>();

  // An empty locator stands for no trip or a booking without one, and keeps the rules, and with
  // them the status, from being asked for.
  const recordLocator = trip?.booking.recordLocator ?? '';
  // Trips are compared by this text and not by object, because a screen may pass a new record of
  // the same trip at each drawing. The journey key is part of it, so two journeys of one booking
  // count as different trips.
  const tripKey = trip && `${recordLocator} ${trip.journeyKey}`;
  const [knownTripKey, setKnownTripKey] = useState(tripKey);
  // State is set during the drawing on purpose: React then draws again at once, before the screen
  // can show the old trip's status under the new trip. The known key must be set along with the
  // rest, or the condition would stay true and the drawing would repeat without end.
  if (tripKey !== knownTripKey) {
    setKnownTripKey(tripKey);
    setBusinessRules(undefined);
    setFlightStatus(undefined);
  }

  // Changes with the locator and with nothing else. A new locator therefore restarts the load and
  // drops a pending answer for the old one, while a new record of the same booking leaves the load
  // alone.
  const loadRules = useCallback(
    () => fetchBusinessRulesByRecordLocator(recordLocator),
    [recordLocator],
  );
  // Screens may make the trip's record anew at each drawing: after a failure that must not start another load.
  const loadStatus = useNewestCallback(() => trip && loadFlightStatus(trip, businessRules));
  // The settings do not depend on the trip, so they are loaded even without one and stay when the
  // trip changes.
  useLoadOnFocus(isOnline && !settings, fetchBookingCheckinSettings, setSettings, onError);
  useLoadOnFocus(
    isOnline && !!recordLocator && !businessRules,
    loadRules,
    setBusinessRules,
    onError,
  );
  // Waits for the rules, which loadFlightStatus reads. When another trip clears them, this need
  // ends too, and a status still on its way for the former trip is dropped.
  useLoadOnFocus(
    isOnline && !!businessRules && !flightStatus,
    loadStatus,
    setFlightStatus,
    onError,
  );

  // The caller's record may be older than the stored booking, so both go into the facts. If the
  // booking is deleted from the store, for example, boardingPassAvailable turns false although the
  // trip passed in is the same.
  const latestTrip = getCachedTrip(bookings, trip);
  return {
    businessRules,
    status: flightStatus?.status,
    ...(trip
      ? getCheckInFacts({ ...flightStatus, trip, latestTrip, businessRules, settings })
      : NOTHING_KNOWN),
  };
}

/**
 * Picks the rules of this journey, asks for the status of all its legs in one call, then derives
 * one status for the trip. Being async, it turns an error thrown at any of these steps into a
 * rejection, which the caller reports.
 */
async function loadFlightStatus(
  trip: UserTrip,
  businessRules: BusinessRulesByRecordLocator | undefined,
): Promise<TripFlightStatus | undefined> {
  const rules = getJourneyRules(trip.booking, trip.journey, businessRules);
  const legs = await fetchTripStatusByLegKeys(trip.legKeys);
  const flightStatus = await getTripFlightStatus(trip, rules, legs);
  // A result without a status is given back as undefined, so that the state stays empty. Kept as
  // an object it would count as loaded, and the status would not be asked for when the screen
  // comes back.
  return flightStatus.status === undefined ? undefined : flightStatus;
}

/** Loads when the need arises while the screen is in front, and again when it comes back after a failure. */
function useLoadOnFocus<Answer>(
  isNeeded: boolean,
  load: () => Promise<Answer> | undefined,
  keep: (answer: Answer) => void,
  onError: (error: unknown) => unknown,
) {
  // Callers may pass a new handler at each drawing. Were it used directly in the dependencies
  // below, each drawing would restart the load, and after a failure this could go on without end.
  const report = useNewestCallback(onError);
  // The effect runs when the screen gains focus, and again in front when the callback changes.
  // Without useCallback that would be at each drawing. A failure changes none of the dependencies,
  // so nothing is retried until the next focus.
  useFocusEffect(
    useCallback(() => {
      if (!isNeeded) return;
      // Belongs to this one run of the effect, so an answer from an earlier run cannot pass for
      // one of the present run.
      let isWanted = true;
      // The load may give undefined instead of a promise, as loadStatus does without a trip, and
      // then nothing happens. The error handler is the second argument of then, so it hears of a
      // failed load but not of an error thrown by keep.
      load()?.then(
        answer => isWanted && keep(answer),
        error => isWanted && report(error),
      );
      // Runs on blur, on unmounting and when the need or the load changes. The request itself is
      // not cancelled; its late answer or error is ignored. Losing the connection midway therefore
      // drops the answer, and the load starts anew once the phone is online again.
      return () => {
        isWanted = false;
      };
    }, [isNeeded, load, keep, report]),
  );
}
