import type { JourneyLegDetails, JourneyListItem } from '@/model/bookings';

import type { LegUpdate } from '../flights/legUpdate';
import { fetchLegUpdate, type TrackedLeg } from '../flights/tripUpdates';
import { getTimeZone } from '../reference/stations';

/** The legs of a journey, booked or only offered, with everything that the flight details show. */
export async function getJourneyLegs(
  { segments }: JourneyListItem,
  getUpdate: (leg: TrackedLeg) => Promise<LegUpdate | undefined> = fetchLegUpdate,
): Promise<JourneyLegDetails[]> {
  const legs = segments.flatMap(segment => segment.legs.map(leg => ({ segment, leg })));
  return Promise.all(
    legs.map(async ({ segment, leg }) => {
      const { designator, legKey } = leg;
      const planned = { departure: designator.departure, receivedAt: 0 };
      const [departureTimeZone, arrivalTimeZone, update] = await Promise.all([
        getTimeZone(designator.origin ?? ''),
        getTimeZone(designator.destination ?? ''),
        getUpdate({ segment, designator, legKey, booked: { retrievedAt: 0, planned } }),
      ]);
      return {
        ...leg,
        equipmentType: update?.operation?.equipmentType ?? leg.equipmentType,
        parentSegment: segment,
        departureTimeZone,
        arrivalTimeZone,
        radarFlight: update?.flightUpdate,
      };
    }),
  );
}
