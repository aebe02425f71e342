import type { JourneyLegDetails, JourneyListItem } from '@/model/questions';

import type { LegNews } from '../flights/legNews';
import { fetchLegNews, type FlownLeg } from '../flights/tripNews';
import { getTimeZone } from '../reference/stations';

/** The legs of a journey, booked or only on offer, with all that the flight details show of them. */
export async function getJourneyLegs(
  { segments }: JourneyListItem,
  getNews: (leg: FlownLeg) => Promise<LegNews | undefined> = fetchLegNews,
): Promise<JourneyLegDetails[]> {
  const legs = segments.flatMap(segment => segment.legs.map(leg => ({ segment, leg })));
  return Promise.all(
    legs.map(async ({ segment, leg }) => {
      const { designator, legKey } = leg;
      const planned = { departure: designator.departure, toldAt: 0 };
      const [departureTimeZone, arrivalTimeZone, told] = await Promise.all([
        getTimeZone(designator.origin ?? ''),
        getTimeZone(designator.destination ?? ''),
        getNews({ segment, designator, legKey, booked: { retrievedAt: 0, planned } }),
      ]);
      return {
        ...leg,
        equipmentType: told?.operation?.equipmentType ?? leg.equipmentType,
        parentSegment: segment,
        departureTimeZone,
        arrivalTimeZone,
        radarFlight: told?.news,
      };
    }),
  );
}
