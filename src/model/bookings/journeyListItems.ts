/*
 * Turns booked journeys and journeys on offer into one nested shape of journey, segments and legs.
 * A booked journey already carries its leg keys and external identifiers, so its parts are copied
 * across. For a journey on offer, each segment is first looked up among the segments of the trip
 * information, and its legs are then looked up within the segment found. A failed lookup leaves
 * the leg keys and the external identifier undefined, but the item is still built.
 */
import { FlightStatus } from '../enumerations/flights';
import { isBrevanCarrierCode } from '../flights/carriers';
import type {
  BookingDesignator,
  BookingJourney,
  BookingSegmentIdentifier,
} from '../records/bookingJourney';
import type {
  FlightAvailabilityJourney,
  FlightAvailabilityLeg,
  FlightAvailabilitySegment,
} from '../records/flightAvailability';
import type { Journey, Segment } from '../records/tripInformation';

/** A journey in the flight details, either booked or only on offer. */
export interface JourneyListItem extends BookingDesignator {
  segments: JourneyListItemSegment[];
}

export interface JourneyListItemSegment {
  designator: BookingDesignator;
  identifier: BookingSegmentIdentifier;
  /** The carrier that operates the flight, and its flight number. */
  externalIdentifier: BookingSegmentIdentifier;
  legs: JourneyListItemLeg[];
}

export interface JourneyListItemLeg {
  designator: BookingDesignator;
  /**
   * Undefined for a leg on offer that has no match in the trip information.
   */
  legKey?: string;
  /** An `EquipmentType`. */
  equipmentType?: string;
  /** If null, no status is shown. If undefined, the latest update of the flight decides, or else the status of the journey. */
  flightStatus?: FlightStatus | null;
}

/**
 * Copies each designator and identifier into a new object, so that a change to one of them in the
 * result leaves the booking as it was.
 */
export function bookingJourneyToJourneyListItem(journey: BookingJourney): JourneyListItem {
  return {
    ...journey.designator,
    segments: journey.segments.map(segment => ({
      designator: { ...segment.designator },
      identifier: { ...segment.identifier },
      externalIdentifier: { ...segment.externalIdentifier },
      legs: segment.legs.map(({ designator, legKey }) => ({
        designator: { ...designator },
        legKey,
      })),
    })),
  };
}

/**
 * Flights on offer have no leg keys and no operating carriers. These are taken from `tripInformation`, the airline's journeys of
 * that day.
 */
export function flightAvailabilityJourneyToJourneyListItem(
  journey: FlightAvailabilityJourney,
  tripInformation: readonly Journey[] = [],
): JourneyListItem {
  const knownSegments = tripInformation.flatMap(({ segments }) => segments);
  return {
    ...toDesignator(journey),
    segments: journey.segments.map(segment => {
      // Dates are not compared, so `tripInformation` must be limited to the day of the journey.
      // Otherwise the same flight number on another day could match first.
      const known = knownSegments.find(candidate => isSameFlight(candidate, segment));
      const { carrierCode, identifier } = known?.externalIdentifier ?? {};
      // Without a known carrier code this is falsy, and the status is then left undefined instead
      // of being set to another airline's.
      const isOtherAirline = carrierCode && !isBrevanCarrierCode(carrierCode);
      return {
        designator: toDesignator(segment),
        identifier: {
          carrierCode: segment.flightDesignator.carrierCode,
          identifier: segment.flightDesignator.flightNumber,
        },
        externalIdentifier: { carrierCode, identifier },
        legs: segment.legs.map(leg => ({
          designator: toDesignator(leg),
          legKey: findLeg(known, leg)?.legKey,
          equipmentType: leg.legInfo.equipmentType,
          flightStatus: isOtherAirline ? FlightStatus.OtherAirline : undefined,
        })),
      };
    }),
  };
}

/**
 * All three levels name their stations and scheduled times alike, so `toDesignator` and
 * `isSameRoute` can serve each of them.
 */
type OnOffer = FlightAvailabilityJourney | FlightAvailabilitySegment | FlightAvailabilityLeg;

const toDesignator = (flight: OnOffer): BookingDesignator => ({
  origin: flight.departureStation,
  destination: flight.arrivalStation,
  departure: flight.scheduledTimeDeparture,
  arrival: flight.scheduledTimeArrival,
});

/**
 * Blanks are trimmed from the offered number alone, so " 12 " on offer matches a known "12".
 * Leading zeros still count: "0012" does not match.
 */
const isSameFlight = (known: Segment, segment: FlightAvailabilitySegment) =>
  isSameRoute(known, segment) &&
  known.identifier.carrierCode === segment.flightDesignator.carrierCode &&
  known.identifier.identifier === segment.flightDesignator.flightNumber?.trim();

/**
 * The route is enough here, because the flight number has already been matched for the whole
 * segment.
 */
const findLeg = (known: Segment | undefined, leg: FlightAvailabilityLeg) =>
  known?.legs.find(candidate => isSameRoute(candidate, leg));

const isSameRoute = (known: Pick<Segment, 'designator'>, flight: OnOffer) =>
  known.designator.origin === flight.departureStation &&
  known.designator.destination === flight.arrivalStation;
