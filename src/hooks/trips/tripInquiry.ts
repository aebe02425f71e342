import type { UserTrip } from '@/model/records';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { fetchTripStatusByLegKeys } from '../flights/tripStatus';
import { getJourneyInfo, type JourneyInformation } from './journeyInfo';

/** Tells what a card needs to know of its trip. */
export type TripInquiry = (trip: UserTrip, withLiveStatus?: boolean) => Promise<JourneyInformation>;

/**
 * For cards that are loaded together: the rules are asked for once for each booking and the status once for each leg,
 * however many cards want them.
 */
export function createTripInquiry(): TripInquiry {
  const getRules = askOnce(fetchBusinessRulesByRecordLocator);
  const getLegs = askOnce((legKey: string) => fetchTripStatusByLegKeys([legKey]));

  return async ({ booking, journey, legKeys }, withLiveStatus) => {
    const [rules, legs] = await Promise.all([
      getRules(booking.recordLocator ?? ''),
      Promise.all(legKeys.map(getLegs)),
      // On a slow network the settings, and the time zones of the trip, would be waited for again.
      fetchBookingCheckinSettings(),
      getBookingTrips(booking),
    ]);
    return getJourneyInfo(booking, journey, rules, legs.flat(), withLiveStatus);
  };
}

function askOnce<Answer>(ask: (key: string) => Promise<Answer>) {
  const answers = new Map<string, Promise<Answer>>();
  return (key: string) => {
    const answer = answers.get(key) ?? ask(key);
    answers.set(key, answer);
    return answer;
  };
}
