import { getRenewedUser } from '@/hooks/account';
import { getStoredBoardingPasses } from '@/hooks/boardingPasses';
import { fetchBookings } from '@/hooks/bookings';
import { fetchBusinessRulesByRecordLocator } from '@/hooks/businessRules';
import { untilNetworkIsKnown } from '@/hooks/device';
import { fetchTripStatusByLegKeys } from '@/hooks/flights';
import { createCardList, findFlightInformation, getJourneyInfo } from '@/hooks/trips';
import type { Airport, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';

import { buildFlightModel, getOfflineBookingModel, type TripCard } from './flightModel';

/** Of a member whose trips are not on the phone yet, these come first. */
const NEXT_BOOKINGS = 4;

/** The cards of the trips to come, the next departure first. */
export function createTripCards() {
  let isOnline = true;
  const { load, ...cards } = createCardList<TripCard>({
    async sketchCard(trip, airports) {
      const stored = await describeStoredTrip(trip, airports);
      return { ...stored, loading: true, status: undefined };
    },
    async completeCard(trip, airports, show) {
      if (isOnline) await describeTrip(trip, airports, show);
      else show(await describeStoredTrip(trip, airports));
    },
  });

  return {
    ...cards,

    /** Stored trips show at once, whether there is a network or not. */
    async load() {
      const startedAt = clock.now();
      let unread: string[] = [];
      await load(async list => {
        const { future: stored } = await fetchBookings({ fromCache: true });
        await list(stored);
        isOnline = await untilNetworkIsKnown();
        if (!isOnline) return stored;

        const isAnonymousUser = (await getRenewedUser()) === undefined;
        if (stored.length === 0) {
          if (isAnonymousUser) return stored;
          await list((await fetchBookings({ maxBookings: NEXT_BOOKINGS })).future);
        }
        const found = await fetchBookings({ isAnonymousUser, freshSince: startedAt });
        unread = found.unreadBookings;
        return found.future;
      });
      if (unread.length > 0) throw new Error('Some bookings could not be read');
    },
  };
}

async function describeStoredTrip(trip: UserTrip, airports: readonly Airport[]): Promise<TripCard> {
  const passes = await getStoredBoardingPasses(trip.booking, trip.journey);
  return getOfflineBookingModel(buildFlightModel(trip, airports), passes.length > 0);
}

/** Shows first what the traveller may do, then also how the flights stand at this moment. */
async function describeTrip(
  trip: UserTrip,
  airports: readonly Airport[],
  show: (card: TripCard) => void,
) {
  const { booking, journey, legKeys, connectedJourneys } = trip;
  const [businessRules, legs] = await Promise.all([
    fetchBusinessRulesByRecordLocator(booking.recordLocator ?? ''),
    fetchTripStatusByLegKeys(legKeys),
  ]);
  const journeyInfo = await getJourneyInfo(booking, journey, businessRules, legs, false);
  show(buildFlightModel(trip, airports, journeyInfo));

  const segments = connectedJourneys.flatMap(connected => connected.segments);
  const [first, last] = [segments[0], segments.at(-1)];
  const [liveInfo, firstFlight, lastFlight] = await Promise.all([
    getJourneyInfo(booking, journey, businessRules, legs),
    first && findFlightInformation(first, (first.legs[0] ?? first).designator),
    last && findFlightInformation(last, (last.legs.at(-1) ?? last).designator),
  ]);
  show(buildFlightModel(trip, airports, liveInfo, firstFlight, lastFlight));
}
