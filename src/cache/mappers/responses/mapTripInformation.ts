import type { Journey, LegOperation, Segment, SegmentLeg, TripInfoByLeg } from '@/model/records';

import { itemsOf, normalizeTime, pick, type Sparse } from './sparseResponses';

/** A journey of the query `tripInformationSimple`. */
export type JourneyGraphResponse = Sparse<{
  designator: SegmentLeg['designator'];
  segments: Segment[];
}>;
type SegmentGraphResponse = Sparse<Segment>;

/** The status of a leg in the response to `tripInformationStatusv2`. */
type TripStatusGraphResponse = Sparse<{
  originDetails: { gate: { actualGate: string; estimatedGate: string } };
  operationDetails: {
    status: string;
    equipmentType: string;
    tripOperationTimes: {
      departureTimes: { scheduled: string; estimated: string };
      airborneTime: string;
      scheduledArrivalTime: string;
      touchDownTimes: { estimated: string; actual: string };
    };
  };
}>;

export type TripInfoByLegGraphResponse = Sparse<TripInfoByLeg>;

export function mapJourneyResponseToMemory(
  journey: JourneyGraphResponse | null | undefined,
): Journey {
  return {
    ...mapDesignator(journey?.designator),
    segments: itemsOf(journey?.segments).map(mapSegmentResponseToMemory),
  };
}

function mapSegmentResponseToMemory(segment: SegmentGraphResponse): Segment {
  return {
    designator: pick(segment.designator, 'origin', 'destination'),
    identifier: pick(segment.identifier, 'carrierCode', 'identifier'),
    externalIdentifier: pick(segment.externalIdentifier, 'carrierCode', 'identifier'),
    legs: itemsOf(segment.legs).map(leg => ({
      ...pick(leg, 'legKey'),
      designator: mapDesignator(leg.designator),
    })),
  };
}

const mapDesignator = (
  designator: Sparse<SegmentLeg['designator']> | null | undefined,
): SegmentLeg['designator'] => ({
  ...pick(designator, 'origin', 'destination'),
  arrival: designator?.arrival ?? '',
  departure: designator?.departure ?? '',
});

/** Undefined if the response has no details of the leg. */
export function mapTripStatusResponseToMemory(
  legKey: string,
  response: TripStatusGraphResponse | null | undefined,
): LegOperation | undefined {
  const details = response?.operationDetails;
  if (!details) return undefined;
  const times = details.tripOperationTimes;
  const gate = response.originDetails?.gate;
  return {
    legKey,
    ...pick(details, 'status', 'equipmentType'),
    scheduledDepartureTime: normalizeTime(times?.departureTimes?.scheduled),
    estimatedDepartureTime: normalizeTime(times?.departureTimes?.estimated),
    scheduledArrivalTime: normalizeTime(times?.scheduledArrivalTime),
    estimatedArrivalTime: normalizeTime(times?.touchDownTimes?.estimated),
    takeOffTime: normalizeTime(times?.airborneTime) || undefined,
    touchGroundTime: normalizeTime(times?.touchDownTimes?.actual) || undefined,
    departureGate: gate?.actualGate || gate?.estimatedGate || undefined,
  };
}

export function mapTripInfoByLegResponseToMemory({
  operatingInformation,
}: TripInfoByLegGraphResponse): TripInfoByLeg {
  return { operatingInformation: pick(operatingInformation, 'identifier', 'carrierCode') };
}
