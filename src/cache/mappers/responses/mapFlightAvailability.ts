import type {
  FlightAvailability,
  FlightAvailabilityJourney,
  FlightAvailabilitySegment,
  FlightChange,
  LowFareAvailabilityList,
} from '@/model/records';
import type {
  FlightAvailabilityJourneyResponse,
  FlightAvailabilityResponse,
  FlightAvailabilitySegmentResponse,
  FlightChangeResponse,
  LowFareAvailabilityResponseList,
} from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { pick } from './answers';

export function mapFlightAvailabilityResponseToMemory(
  response: FlightAvailabilityResponse,
): FlightAvailability {
  return {
    success: response.success ?? false,
    ...pick(response, 'error'),
    result: (response.result ?? []).map(item => ({
      availableJourneys: (item.availableJourneys ?? []).map(mapJourney),
      lowFareAvailability: (item.lowFareAvailability ?? []).map(lowFare =>
        pick(lowFare, 'departureDate', 'isIROPFreeMove'),
      ),
    })),
  };
}

function mapJourney(journey: FlightAvailabilityJourneyResponse): FlightAvailabilityJourney {
  return {
    ...mapFlight(journey),
    ...pick(journey, 'journeySellKey', 'stops'),
    fares: (journey.fares ?? []).map(fare =>
      pick(fare, 'fareSellKey', 'productClass', 'totalAmount', 'pointsAmount', 'downgraded'),
    ),
    segments: (journey.segments ?? []).map(mapSegment),
  };
}

function mapSegment(segment: FlightAvailabilitySegmentResponse): FlightAvailabilitySegment {
  return {
    ...mapFlight(segment),
    flightDesignator: pick(segment.flightDesignator, 'carrierCode', 'flightNumber'),
    legs: (segment.legs ?? []).map(leg => ({
      ...mapFlight(leg),
      flightDesignator: pick(leg.flightDesignator, 'carrierCode', 'flightNumber'),
      legInfo: pick(leg.legInfo, 'equipmentType'),
    })),
  };
}

/** What journeys, segments and legs have in common. */
function mapFlight(
  flight: Pick<
    FlightAvailabilitySegmentResponse,
    'arrivalStation' | 'departureStation' | 'sta' | 'eta' | 'std' | 'etd'
  >,
) {
  return {
    ...pick(flight, 'arrivalStation', 'departureStation'),
    scheduledTimeArrival: flight.sta ?? undefined,
    estimatedTimeArrival: flight.eta ?? undefined,
    scheduledTimeDeparture: flight.std ?? undefined,
    estimatedTimeDeparture: flight.etd ?? undefined,
  };
}

export function mapLowFareAvailabilityResponseListToMemory({
  success,
  result,
}: LowFareAvailabilityResponseList): LowFareAvailabilityList {
  return {
    success,
    result: {
      lowFareAvailability: (result?.lowFareAvailability ?? []).map(day => ({
        ...pick(day, 'departureDate', 'isIROPFreeMove', 'fareAvailability'),
        fare: mapIfDefined(day.fare, fare => pick(fare, 'totalAmount')),
      })),
    },
  };
}

export function mapFlightChangeResponseToMemory({
  success,
  errors,
}: FlightChangeResponse): FlightChange {
  return { success: success ?? false, errors: errors ?? [] };
}
