/*
 * Maps the answers of the flight search, the low fare calendar and a flight change. A search
 * result leads from its journeys to their segments and legs, and these three levels take their
 * stations and times from `mapFlight`. Fares of journeys and of the search's low fares share
 * `mapFare`, while the calendar reads a shorter fare of its own. Missing lists become empty
 * throughout.
 */
import type {
  FlightAvailability,
  FlightAvailabilityFare,
  FlightAvailabilityJourney,
  FlightAvailabilityLeg,
  FlightAvailabilitySegment,
  FlightChange,
  LowFareAvailabilityList,
} from '@/model/records';
import type {
  FlightAvailabilityFareResponse,
  FlightAvailabilityJourneyResponse,
  FlightAvailabilityLegResponse,
  FlightAvailabilityResponse,
  FlightAvailabilitySegmentResponse,
  FlightChangeResponse,
  LowFareAvailabilityResponseList,
} from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { pick } from './sparseResponses';

/**
 * `as const` keeps the literal names, from which `pick` and the parameter type of `mapFlight` are
 * typed. A name added here is thus read for search results, journeys, segments and legs alike, and
 * their responses must declare it.
 */
const STATION_NAMES = [
  'arrivalStation',
  'arrivalStationName',
  'arrivalAirportLongName',
  'departureStation',
  'departureStationName',
  'departureAirportLongName',
] as const;

/**
 * The parts of a time span, shared by the durations and layovers of segments and legs.
 */
const DURATION = ['days', 'hours', 'minutes'] as const;

/**
 * A missing `success` counts as failure. The result is mapped regardless, so callers have to look
 * at `success` or `error` before they take an empty list to mean that there are no flights.
 */
export function mapFlightAvailabilityResponseToMemory(
  response: FlightAvailabilityResponse,
): FlightAvailability {
  return {
    success: response.success ?? false,
    ...pick(response, 'error'),
    result: (response.result ?? []).map(item => ({
      ...pick(
        item,
        ...STATION_NAMES,
        'inboundOutbound',
        'selectedDepartureDate',
        'flightSearchType',
      ),
      availableJourneys: (item.availableJourneys ?? []).map(mapJourney),
      lowFareAvailability: (item.lowFareAvailability ?? []).map(lowFare => ({
        ...pick(lowFare, 'departureDate', 'journeySellKey', 'isIROPFreeMove'),
        fare: mapFare(lowFare.fare),
      })),
    })),
  };
}

/**
 * Maps a journey that is on offer, unlike the function of the same name for the journeys of a
 * booking. Its type, and with it the fields, differ.
 */
function mapJourney(journey: FlightAvailabilityJourneyResponse): FlightAvailabilityJourney {
  return {
    ...mapFlight(journey),
    ...pick(journey, 'journeySellKey', 'flightType', 'international', 'stops'),
    fares: (journey.fares ?? []).map(mapFare),
    segments: (journey.segments ?? []).map(mapSegment),
  };
}

/**
 * Duration and layover are built even when the source lacks them, so a last segment without a
 * layover still has a `layover` object. Check the fields inside it.
 */
function mapSegment(segment: FlightAvailabilitySegmentResponse): FlightAvailabilitySegment {
  return {
    ...mapFlight(segment),
    ...pick(segment, 'arrivalStationTerminal', 'departureStationTerminal', 'international'),
    flightDesignator: pick(segment.flightDesignator, 'carrierCode', 'flightNumber'),
    duration: pick(segment.duration, ...DURATION),
    layover: pick(segment.layover, ...DURATION),
    legs: (segment.legs ?? []).map(mapLeg),
  };
}

/**
 * The UTC estimates are read for legs alone, which is why they are renamed here and not in
 * `mapFlight`. They stand beside the estimates without UTC in their name and must not be mixed up
 * with them.
 */
function mapLeg(leg: FlightAvailabilityLegResponse): FlightAvailabilityLeg {
  return {
    ...mapFlight(leg),
    estimatedTimeArrivalUTC: leg.etA_UTC ?? undefined,
    estimatedTimeDepartureUTC: leg.etD_UTC ?? undefined,
    flightDesignator: pick(leg.flightDesignator, 'carrierCode', 'flightNumber'),
    legInfo: {
      ...pick(leg.legInfo, 'status', 'equipmentType'),
      legSSRs: (leg.legInfo?.legSSRs ?? []).map(ssr =>
        pick(ssr, 'ssrNestCode', 'ssrLid', 'ssrSold', 'ssrValueSold'),
      ),
    },
    duration: pick(leg.duration, ...DURATION),
    estimatedDuration: pick(leg.estimatedDuration, ...DURATION),
    layover: pick(leg.layover, ...DURATION),
    estimatedLayover: pick(leg.estimatedLayover, ...DURATION),
  };
}

/** Maps the fields that journeys, segments and legs have in common. */
function mapFlight(
  flight: Pick<
    FlightAvailabilityLegResponse,
    (typeof STATION_NAMES)[number] | 'sta' | 'eta' | 'std' | 'etd' | 'departureStationAmenity'
  >,
) {
  // Spells out the short names of the response: `std` becomes `scheduledTimeDeparture` and `eta`
  // becomes `estimatedTimeArrival`, with the values unchanged. A null time becomes undefined. The
  // `Pick` in the parameter type asks for no more than the shared fields, so all three kinds of
  // source fit.
  return {
    ...pick(flight, ...STATION_NAMES),
    scheduledTimeArrival: flight.sta ?? undefined,
    estimatedTimeArrival: flight.eta ?? undefined,
    scheduledTimeDeparture: flight.std ?? undefined,
    estimatedTimeDeparture: flight.etd ?? undefined,
    departureStationAmenity: pick(flight.departureStationAmenity, 'wifi', 'snacks', 'drinks'),
  };
}

/**
 * Accepts a missing fare, because a low fare entry may come without one; the charges are then an
 * empty list. The amounts and the count get no default of 0 here, which would read as a free or
 * sold-out fare.
 */
function mapFare(fare: FlightAvailabilityFareResponse | null | undefined): FlightAvailabilityFare {
  return {
    ...pick(
      fare,
      'fareSellKey',
      'productClass',
      'classOfService',
      'fareDiscountCode',
      'baseFareAmount',
      'taxesAmount',
      'totalAmount',
      'pointsAmount',
      'availableCount',
      'downgraded',
    ),
    availableFareCharges: (fare?.availableFareCharges ?? []).map(charge =>
      pick(
        charge,
        'chargeCode',
        'chargeDetail',
        'chargeType',
        'chargeClass',
        'amount',
        'currencyCode',
      ),
    ),
  };
}

/**
 * A day without a fare goes through `mapIfDefined` instead of getting a fare object as in
 * `mapFare`, and a fare that exists is cut down to its total.
 */
export function mapLowFareAvailabilityResponseListToMemory({
  success,
  result,
}: LowFareAvailabilityResponseList): LowFareAvailabilityList {
  return {
    success,
    result: {
      lowFareAvailability: (result?.lowFareAvailability ?? []).map(day => ({
        ...pick(day, 'departureDate', 'isIROPFreeMove', 'inboundOutbound', 'fareAvailability'),
        fare: mapIfDefined(day.fare, fare => pick(fare, 'totalAmount')),
      })),
    },
  };
}

/**
 * Success has to be stated: an empty answer gives `success` false with no errors, so a failure
 * does not imply that there is an error to show.
 */
export function mapFlightChangeResponseToMemory({
  success,
  errors,
}: FlightChangeResponse): FlightChange {
  return { success: success ?? false, errors: errors ?? [] };
}
