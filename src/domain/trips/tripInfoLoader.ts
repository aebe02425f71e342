import type { UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { getJourneyInfo, type JourneyInformation } from './journeyInfo';

/** Loads what a card shows of its trip. Calls `onInfo` first without requesting the live feed, then again with it. */
export type TripInfoLoader = (
  trip: UserTrip,
  onInfo: (info: JourneyInformation) => void,
) => Promise<void>;

/** For cards that are loaded together. The rules of a booking are requested only once for all of them. */
export function createTripInfoLoader(): TripInfoLoader {
  const getRules = requestOnce(fetchBusinessRulesByRecordLocator);

  return async ({ booking, journey }, onInfo) => {
    const [rules] = await Promise.all([
      getRules(booking.recordLocator ?? ''),
      // `getJourneyInfo` also needs the settings and the trip's time zones. Requested now, they arrive together with the rules.
      fetchBookingCheckinSettings(),
      getBookingTrips(booking),
    ]);
    // Ignore a failure here. If only the reservation system fails, the live feed may be enough.
    await getJourneyInfo(booking, journey, rules, false).then(onInfo, noop);
    onInfo(await getJourneyInfo(booking, journey, rules));
  };
}

function requestOnce<Result>(load: (key: string) => Promise<Result>) {
  const results = new Map<string, Promise<Result>>();
  return (key: string) => {
    const result = results.get(key) ?? load(key);
    results.set(key, result);
    return result;
  };
}
