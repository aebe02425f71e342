/*
 * Maps a booking's journeys to records, descending from journey to segment and from there to legs,
 * fares and the passengers' entries. `mapJourney` is the way in, and the functions below it handle
 * one level each without shared state. Lists that are missing mostly become empty, but the fares
 * keep "not sent" apart from "empty". `mapDesignator` is exported because other mappers of booking
 * data read the same four fields.
 */
import {
  ChangeReasonCode,
  FareApplicationType,
  FlightType,
  getClassOfService,
  LiftStatus,
  SegmentType,
} from '@/model/enumerations';
import type {
  BookingDesignator,
  BookingJourney,
  BookingSegment,
  BookingSegmentFare,
  BookingSegmentLeg,
  BookingSegmentPassengerSegment,
  PassengerSeat,
} from '@/model/records';
import { mapIfDefined } from '@/model/utilities';

import {
  type FareSource,
  findEnumNumber,
  type JourneySource,
  type LegSource,
  mapByKey,
  type PassengerSegmentSource,
  type SeatSource,
  type SegmentSource,
  valuesOf,
} from './bookingSource';
import { mapMarketInformationToMemory } from './mapMarketInformation';
import { mapServiceChargeToMemory } from './mapServiceCharge';
import { itemsOf, pick, type Sparse } from './sparseResponses';

/**
 * Used to look up the status of a leg. The record stores the number, so changing a value here
 * would change the meaning of bookings that are already stored.
 */
enum DepartureStatus {
  Default = 0,
  Cancelled = 1,
  Boarding = 2,
  SeeAgent = 3,
  Delayed = 4,
  Departed = 5,
}

/**
 * The journey key has no fallback or check here, although the merge of a refresh is tested with
 * journeys that are told apart by it.
 */
export function mapJourney(journey: JourneySource): BookingJourney {
  return {
    ...pick(journey, 'journeyKey', 'stops'),
    flightType: findEnumNumber(FlightType, journey.flightType),
    designator: mapDesignator(journey.designator),
    segments: itemsOf(journey.segments).map(mapSegment),
  };
}

/**
 * Accepts a missing designator, so callers can pass an optional field directly. Further fields,
 * such as the station names on boarding passes, are for the caller to add.
 */
export const mapDesignator = (
  designator: Sparse<BookingDesignator> | null | undefined,
): BookingDesignator => pick(designator, 'destination', 'origin', 'arrival', 'departure');

/**
 * Both identifiers become objects even if the source has null. Readers must therefore look at the
 * `identifier` inside `externalIdentifier`, not at whether the object exists.
 */
function mapSegment(segment: SegmentSource): BookingSegment {
  return {
    ...pick(segment, 'segmentKey', 'international', 'flightReference', 'isConfirming', 'isStandby'),
    segmentType: findEnumNumber(SegmentType, segment.segmentType),
    changeReasonCode: findEnumNumber(ChangeReasonCode, segment.changeReasonCode),
    designator: mapDesignator(segment.designator),
    identifier: pick(segment.identifier, 'identifier', 'carrierCode'),
    externalIdentifier: pick(segment.externalIdentifier, 'identifier', 'carrierCode'),
    legs: itemsOf(segment.legs).map(mapLeg),
    fares: itemsOf(segment.fares).map(mapFare),
    passengerSegment: valuesOf(segment.passengerSegment).map(mapPassengerSegment),
  };
}

function mapLeg(leg: LegSource): BookingSegmentLeg {
  // The lookup can end without a number, for instance when a refresh does not select the
  // operations info. The record then gets `Default`, 0, so its status is a number in either case.
  const departureStatus = findEnumNumber(DepartureStatus, leg.operationsInfo?.departureStatus);
  return {
    ...pick(leg, 'legKey', 'flightReference'),
    designator: mapDesignator(leg.designator),
    operationsInfo: { departureStatus: departureStatus ?? DepartureStatus.Default },
    legInfo: pick(leg.legInfo, 'departureTerminal', 'arrivalTerminal', 'operatingCarrier'),
  };
}

/**
 * `passengerFares` and the `serviceCharges` inside it go through `mapIfDefined` and not straight
 * through `itemsOf`, so fares that were not sent do not look like an empty list. A missing
 * passenger type, by contrast, becomes an empty string.
 */
function mapFare(fare: FareSource): BookingSegmentFare {
  return {
    ...pick(fare, 'productClass', 'fareBasisCode'),
    fareApplicationType: findEnumNumber(FareApplicationType, fare.fareApplicationType),
    classOfService: getClassOfService(fare.classOfService),
    passengerFares: mapIfDefined(fare.passengerFares, passengerFares =>
      itemsOf(passengerFares).map(({ passengerType, serviceCharges }) => ({
        passengerType: passengerType ?? '',
        serviceCharges: mapIfDefined(serviceCharges, charges =>
          charges.map(mapServiceChargeToMemory),
        ),
      })),
    ),
  };
}

/**
 * A missing `hasInfant` counts as false. The market of an SSR is built even if the source has
 * none, so its fields need checking before use.
 */
function mapPassengerSegment(passenger: PassengerSegmentSource): BookingSegmentPassengerSegment {
  return {
    ...pick(passenger, 'passengerKey', 'bundleCode'),
    liftStatus: findEnumNumber(LiftStatus, passenger.liftStatus),
    hasInfant: passenger.hasInfant ?? false,
    ssrs: itemsOf(passenger.ssrs).map(ssr => ({
      ...pick(
        ssr,
        'note',
        'count',
        'inBundle',
        'ssrCode',
        'passengerKey',
        'ssrNumber',
        'ssrKey',
        'feeCode',
        'isConfirmed',
      ),
      market: mapMarketInformationToMemory(ssr.market),
    })),
    seats: itemsOf(passenger.seats).map(mapSeat),
  };
}

/**
 * A seat without `isPending` counts as not pending. A property whose value is null stays in the
 * list under its key with an empty string, so looking up the key still shows that the property was
 * sent.
 */
function mapSeat(seat: SeatSource): PassengerSeat {
  return {
    ...pick(
      seat,
      'unitKey',
      'passengerKey',
      'arrivalStation',
      'compartmentDesignator',
      'departureStation',
      'unitDesignator',
      'crossReferenceSeatingPreference',
    ),
    isPending: seat.isPending ?? false,
    seatInformation: {
      propertyList: mapByKey(seat.seatInformation?.propertyList, value => value ?? ''),
    },
  };
}
