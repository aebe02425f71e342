import type { UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { getJourneyInfo, type JourneyInformation } from './journeyInfo';

/** Tells what a card needs to know of its trip: first what the traveller may do, then also how the flights stand now. */
export type TripInfoLoader = (
  trip: UserTrip,
  onInfo: (info: JourneyInformation) => void,
) => Promise<void>;

/** For cards that are loaded together: the rules are asked for once for each booking, however many cards want them. */
export function createTripInfoLoader(): TripInfoLoader {
  const getRules = requestOnce(fetchBusinessRulesByRecordLocator);

  return async ({ booking, journey }, onInfo) => {
    const [rules] = await Promise.all([
      getRules(booking.recordLocator ?? ''),
      // `getJourneyInfo` needs the settings and the time zones of the trip too. Asked for now, they come with the rules.
      fetchBookingCheckinSettings(),
      getBookingTrips(booking),
    ]);
    // Without the reservation system, the live feed still tells enough.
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
