import { mapJourneyLegStatusResponseToMemory } from '@/cache';
import type {
  JourneyLegDetails,
  JourneyListItem,
  JourneyListItemLeg,
  JourneyListItemSegment,
} from '@/model/questions';
import type { BookingDesignator, FlightInformationItem } from '@/model/records';
import { noop } from '@/model/utilities';

import type { Outdated } from '../flights/flightInformation';
import { getLegNews } from '../flights/legNews';
import { getTripStatus } from '../flights/tripStatus';
import { getTimeZone } from '../reference/stations';
import { findFlightInformation } from './liveFlights';

type LiveFlight = (FlightInformationItem & Outdated) | undefined;

/** Finds what the flight-information service tells of a leg. */
export type FindLiveFlight = (
  segment: JourneyListItemSegment,
  designator: BookingDesignator,
) => LiveFlight | Promise<LiveFlight>;

export interface LegInquiry {
  /** For who has the live flights already. */
  find?: FindLiveFlight;
  /** Gets the failure when nobody tells how a leg stands because somebody could not be asked. */
  onUntold?: (failure: unknown) => void;
}

/** The legs of a journey, booked or only on offer, with all that the flight details show of them. */
export async function getJourneyLegs(
  { segments }: JourneyListItem,
  { find = findFlightInformation, onUntold = noop }: LegInquiry = {},
): Promise<JourneyLegDetails[]> {
  const legs = segments.flatMap(segment =>
    segment.legs.map(leg => getLegDetails(segment, leg, { find, onUntold })),
  );
  return Promise.all(legs);
}

async function getLegDetails(
  segment: JourneyListItemSegment,
  leg: JourneyListItemLeg,
  { find, onUntold }: Required<LegInquiry>,
): Promise<JourneyLegDetails> {
  const { legKey, designator } = leg;
  const [[asked], departureTimeZone, arrivalTimeZone, liveFlight] = await Promise.all([
    Promise.allSettled([legKey ? getTripStatus(legKey) : undefined]),
    getTimeZone(designator.origin ?? ''),
    getTimeZone(designator.destination ?? ''),
    find(segment, designator),
  ]);
  // Without a network the phone knows all but this.
  const tripStatus = asked.status === 'fulfilled' ? asked.value : undefined;
  if (asked.status === 'rejected' && !liveFlight) onUntold(asked.reason);
  return {
    ...leg,
    equipmentType: mapJourneyLegStatusResponseToMemory(tripStatus) ?? leg.equipmentType,
    parentSegment: segment,
    departureTimeZone,
    arrivalTimeZone,
    radarFlight: getLegNews(liveFlight, tripStatus),
  };
}
