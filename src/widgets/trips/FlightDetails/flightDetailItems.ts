import type { JourneyLegDetails } from '@/model/bookings';
import {
  convertLocalToUtc,
  convertToTimeZone,
  type Duration,
  getDuration,
  toUtc,
  type WallClock,
} from '@/model/dates';
import { AircraftType, EquipmentType, FlightStatus } from '@/model/enumerations';
import {
  brevanCarrierCode,
  type FlightUpdate,
  getCarrierName,
  getCityName,
  getFlightIdentifier,
  getFlightStatus,
  getFlightTimes,
  getTerminal,
  isBrevanCarrierCode,
} from '@/model/flights';
import type { Airport, BookingJourney, BookingSegment, BookingSegmentLeg } from '@/model/records';

import { getFirstDay } from '../CardParts';

/** A departure or an arrival. */
export interface Stop {
  originalTime: WallClock;
  /** Undefined if it is the same as the scheduled time. */
  actualTime?: WallClock;
  destination: string;
  terminal: string;
}

export interface LegItem {
  departure: Stop;
  arrival: Stop;
  flightNumber: string;
  /** Completes the text key "flights.carrierCode". */
  carrierName: string;
  /** Completes the text key "flightDetails.aircraft". */
  aircraftName: string;
  duration: Duration;
  /** Undefined if it is unknown. */
  status?: FlightStatus;
  amenities: AircraftType;
  isPreviousItemLayover: boolean;
  isNextItemLayover: boolean;
}

export interface LayoverItem {
  layoverDuration: Duration;
}

type FlightDetailItem = LegItem | LayoverItem;

/**
 * Returns the legs in the order of the flights, with the layovers between them. If the traveller misses a flight because the one
 * before it is late, no layover is listed between the two.
 */
export function buildFlightDetailItems(
  legs: readonly JourneyLegDetails[],
  airports: readonly Airport[],
  journey?: BookingJourney,
  overallStatus?: FlightStatus,
): FlightDetailItem[] {
  const layovers = legs.map((leg, index) => getLayover(leg, legs[index + 1]));
  return legs.flatMap((leg, index) => {
    const layover = layovers[index];
    const item = {
      ...buildLegModel(leg, airports, journey, overallStatus),
      isPreviousItemLayover: layovers[index - 1] !== undefined,
      isNextItemLayover: layover !== undefined,
    };
    return layover ? [item, layover] : [item];
  });
}

/** The departure of the first flight: as scheduled, or earlier if the flight leaves early. See `getFirstDay`. */
export function getJourneyDeparture(
  scheduled: string,
  [first]: readonly FlightDetailItem[],
): WallClock {
  const journeyDeparture = convertLocalToUtc(scheduled);
  if (!first || !('departure' in first)) return journeyDeparture;
  const { originalTime, actualTime = originalTime } = first.departure;
  return getFirstDay(journeyDeparture, actualTime);
}

function buildLegModel(
  leg: JourneyLegDetails,
  airports: readonly Airport[],
  journey?: BookingJourney,
  overallStatus?: FlightStatus,
) {
  const { designator, equipmentType, parentSegment, radarFlight } = leg;
  const { origin = '', destination = '' } = designator;
  const times = getTimes(leg);
  const flightNumber = getFlightIdentifier(parentSegment);

  const isSameLeg = ({ legKey }: BookingSegmentLeg) => legKey === leg.legKey;
  const segment = journey?.segments.find(({ legs }) => legs.some(isSameLeg));
  const legInfo = segment?.legs.find(isSameLeg)?.legInfo;

  const getStop = (code: string, scheduled: string, live: string, terminal: string): Stop => ({
    originalTime: convertLocalToUtc(scheduled),
    actualTime: isSameTime(scheduled, live) ? undefined : convertLocalToUtc(live),
    destination: `${getCityName(code, airports, true)} (${code})`.trim(),
    terminal,
  });
  return {
    departure: getStop(
      origin,
      times.scheduledDeparture,
      times.departure,
      legInfo ? (legInfo.departureTerminal ?? '') : getTerminal(airports, origin, flightNumber),
    ),
    arrival: getStop(
      destination,
      times.scheduledArrival,
      times.arrival,
      legInfo ? (legInfo.arrivalTerminal ?? '') : getTerminal(airports, destination, flightNumber),
    ),
    flightNumber,
    carrierName: getOperator(leg, legInfo?.operatingCarrier),
    aircraftName: getAircraftName(equipmentType),
    duration: getDuration(
      convertToTimeZone(leg.departureTimeZone, times.departure),
      convertToTimeZone(leg.arrivalTimeZone, times.arrival),
    ),
    status: getLegFlightStatus(leg.flightStatus, radarFlight, segment, overallStatus),
    amenities: getAmenitiesType(equipmentType),
  };
}

const MINUTE_MS = 60_000;

/** Both times are local times of the airport between the two flights. */
function getLayover(
  leg: JourneyLegDetails,
  next: JourneyLegDetails | undefined,
): LayoverItem | undefined {
  if (!next) return undefined;
  const arrival = convertLocalToUtc(getTimes(leg).arrival);
  const departure = convertLocalToUtc(getTimes(next).departure);
  const isMissed = toUtc(departure).getTime() - toUtc(arrival).getTime() < MINUTE_MS;
  return isMissed ? undefined : { layoverDuration: getDuration(arrival, departure) };
}

function getTimes({ designator: { departure, arrival }, radarFlight }: JourneyLegDetails) {
  if (!departure || !arrival) throw new Error('GetTripStatusByLegKeys response is malformed');
  return getFlightTimes({ departure, arrival }, radarFlight);
}

const isSameTime = (one: string, other: string) =>
  toUtc(convertLocalToUtc(one)).getTime() === toUtc(convertLocalToUtc(other)).getTime();

function getOperator(
  { equipmentType, parentSegment }: JourneyLegDetails,
  operatingCarrier: string | undefined,
): string {
  // If the type of aircraft is unknown, a partner operates the flight.
  const partner =
    getAircraftName(equipmentType) === UNKNOWN_AIRCRAFT
      ? parentSegment.externalIdentifier.carrierCode
      : undefined;
  const code = operatingCarrier ?? (partner || (parentSegment.identifier.carrierCode ?? ''));
  return getCarrierName(isBrevanCarrierCode(code) ? brevanCarrierCode : code, equipmentType);
}

const UNKNOWN_AIRCRAFT = 'Unavailable';

const AIRCRAFT: Partial<Record<string, AircraftType>> = {
  [EquipmentType.EQUIPMENT_195]: AircraftType.E195,
  [EquipmentType.EQUIPMENT_295]: AircraftType.E195,
  [EquipmentType.EQUIPMENT_DH4]: AircraftType.Q400,
  [EquipmentType.EQUIPMENT_DHA]: AircraftType.Q400,
  [EquipmentType.EQUIPMENT_223]: AircraftType.Interline,
};

const getAircraftName = (equipmentType = ''): string =>
  equipmentType in AIRCRAFT ? equipmentType : UNKNOWN_AIRCRAFT;

const getAmenitiesType = (equipmentType = ''): AircraftType =>
  AIRCRAFT[equipmentType] ?? AircraftType.Interline;

const STATUSES_BEFORE_DEPARTURE: readonly (FlightStatus | undefined)[] = [
  FlightStatus.Delayed,
  FlightStatus.Early,
  FlightStatus.OnTime,
];

export function getLegFlightStatus(
  ownStatus: FlightStatus | null | undefined,
  radarFlight: FlightUpdate | undefined,
  segment: BookingSegment | undefined,
  overallStatus = FlightStatus.OnTime,
): FlightStatus | undefined {
  if (ownStatus === null) return undefined;
  const isRebooked = overallStatus === FlightStatus.Rebooked;
  if (isRebooked && STATUSES_BEFORE_DEPARTURE.includes(ownStatus)) return overallStatus;
  return ownStatus ?? (radarFlight ? getFlightStatus(radarFlight, segment) : overallStatus);
}
