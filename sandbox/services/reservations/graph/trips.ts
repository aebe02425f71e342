/*
 * Flights are searched by date, route or number, and the status of a single flight is reported,
 * all from the schedule in the world. Searches reduce the request to a plain date, collect flights
 * and flights with stops, and bring them into one nested form: a journey is a list of segments,
 * and a segment is a list of legs. The status is derived from the flight and the clock of the
 * world, so the same query can change its answer as time passes.
 */
import { getJourneyKey, getJourneysOnDate, getSegmentKey } from '../../../airline/journeys';
import {
  departureStatus,
  type Flight,
  getFlight,
  getFlightsOnDate,
  getFlightsWithStopsOnDate,
} from '../../../airline/schedule';
import { getCabinSeats } from '../../../airline/seats';
import { InvalidRequest, Refusal } from '../../../refusals';
import {
  buildDesignator,
  buildFlightIdentifier,
  buildRouteDesignator,
  getFlightKeyOfLeg,
  getLegKey,
} from '../bookingResponse';
import type { Context } from './context';

/**
 * Each field is optional, but `beginDate` is checked by `getRequestedDate`, and a request without
 * it is refused.
 */
interface TripRequest {
  /** A date, with or without a time. */
  beginDate?: string;
  origin?: string;
  destination?: string;
  carrierCode?: string;
  identifier?: string;
  flightType?: string;
  numberOfJourneys?: number;
}

/** The flights of the timetable and their status, independent of any booking. */
export const tripResolvers = {
  tripInformationSimple({ request }: { request: TripRequest }, { world }: Context) {
    const { origin, destination, identifier, flightType = 'All', numberOfJourneys } = request;
    const date = getRequestedDate(request);
    // Connections are searched only if both ends are given and no flight number is, since a number
    // identifies a single flight. In the other case each flight becomes a journey of its own.
    const journeys =
      origin && destination && !identifier
        ? getJourneysOnDate(world.schedule, date, origin, destination)
        : getRequestedFlights(request, world).map(flight => [flight]);
    // Both kinds get the same nesting. A connection of flights A and B becomes `[[A], [B]]`, with
    // two segments, while one flight with a stop between legs A and B becomes `[[A, B]]`, with a
    // single segment.
    const segmentsOfJourneys = [
      ...journeys.map(flights => flights.map(flight => [flight])),
      ...getRequestedFlightsWithStops(request, world).map(legs => [legs]),
    ];
    // "Connect" keeps journeys with more than one segment, and any other type except "All" keeps
    // those with exactly one. A flight with stops has one segment, so it does not count as a
    // connection.
    const wanted = segmentsOfJourneys.filter(
      segments => flightType === 'All' || (flightType === 'Connect') === segments.length > 1,
    );
    // Without `numberOfJourneys`, `slice` gets `undefined` as its end and keeps the whole list.
    return [{ date, journeys: wanted.slice(0, numberOfJourneys).map(buildJourneyResponse) }];
  },

  tripInformationByLegSimplev2({ request }: { request: TripRequest }, { world }: Context) {
    return getRequestedFlights(request, world).map(flight => ({
      operatingInformation: buildFlightIdentifier(flight),
    }));
  },

  tripInformationStatusv2({ legKey }: { legKey: string }, { world }: Context) {
    // A leg key is the only input, so the key of the flight is derived from it first.
    const flight = getFlight(world.schedule, getFlightKeyOfLeg(legKey));
    // The reservation system has no status of partners' flights, and fails if one is requested.
    if (flight.carrierCode !== 'QB') throw new Refusal(500, 'nsk:TripStatus:NotFound', 'Server');
    return buildTripStatus(flight, world.clock.now());
  },
};

function getRequestedDate({ beginDate = '' }: TripRequest): string {
  // The pattern is anchored only at the start, so "2030-05-02T10:00" gives "2030-05-02". It checks
  // the form and not the calendar. Without a match, `exec` returns null, and the empty array
  // leaves `date` undefined.
  const [date] = /^\d{4}-\d\d-\d\d/.exec(beginDate) ?? [];
  if (!date) throw new InvalidRequest(400, `beginDate is "${beginDate}" instead of a date.`);
  return date;
}

/**
 * Passes the criteria on as they are, including those that are missing. The flight number is
 * called `identifier` in the request and `number` in the schedule.
 */
function getRequestedFlights(request: TripRequest, { schedule }: Context['world']): Flight[] {
  const { origin, destination, carrierCode, identifier } = request;
  return getFlightsOnDate(schedule, getRequestedDate(request), {
    origin,
    destination,
    carrierCode,
    number: identifier,
  });
}

/** The flights with stops that match the request. If only one of the legs matches, returns this leg. */
function getRequestedFlightsWithStops(
  request: TripRequest,
  { schedule }: Context['world'],
): Flight[][] {
  // For a flight with legs A and B, the candidates are `[A, B]`, `[A]` and `[B]`, so a request can
  // match the whole route or a part of it.
  const stretches = getFlightsWithStopsOnDate(schedule, getRequestedDate(request)).flatMap(legs => [
    legs,
    ...legs.map(leg => [leg]),
  ]);
  return stretches.filter(legs => {
    // Combines the route of the whole stretch with the carrier and number of its first leg. On a
    // flight from X via Y to Z, a request from X to Z matches only the full stretch, and one from
    // X to Y only the first leg.
    const flight = { ...buildRouteDesignator(legs), ...legs.map(buildFlightIdentifier)[0] };
    const names = ['origin', 'destination', 'carrierCode', 'identifier'] as const;
    // A criterion that is missing or empty excludes nothing.
    return names.every(name => !request[name] || request[name] === flight[name]);
  });
}

/** Takes each segment as a list of its legs. */
function buildJourneyResponse(segments: readonly Flight[][]) {
  // The journey key and designator cover all legs in order, so the nesting is flattened for them.
  // A segment with several legs joins their keys with "~", and its seat map is viewable only if
  // the aircraft of every leg has cabin seats.
  return {
    journeyKey: getJourneyKey(segments.flat()),
    designator: buildRouteDesignator(segments.flat()),
    segments: segments.map(legs => ({
      segmentKey: legs.map(getSegmentKey).join('~'),
      segmentType: 'Normal',
      designator: buildRouteDesignator(legs),
      identifier: legs.map(buildFlightIdentifier)[0],
      externalIdentifier: null,
      isSeatmapViewable: legs.every(({ aircraft }) => getCabinSeats(aircraft).length > 0),
      legs: legs.map(leg => ({ legKey: getLegKey(leg), designator: buildDesignator(leg) })),
    })),
  };
}

/**
 * Takes the time as a parameter, so one moment decides about both departure and arrival.
 */
function buildTripStatus(flight: Flight, now: Date) {
  const { estimatedDeparture, estimatedArrival, delayMinutes, isCancelled } = flight;
  const hasLeft = departureStatus(flight, now) === 'Departed';
  // Arrival requires departure, so a flight that never left is not reported as landed merely
  // because its arrival time has passed. At exactly `arrivesAt`, the flight counts as arrived.
  const hasArrived = hasLeft && flight.arrivesAt <= now;
  // Actual values stay null until the event has happened, and then repeat the departure gate and
  // the estimated times. A cancellation takes precedence over a departure in `status`, and
  // `delays` is empty unless the delay is above 0 minutes.
  return {
    tripStatusKey: flight.key,
    irop: isCancelled,
    originDetails: {
      station: flight.origin,
      gate: {
        estimatedGate: flight.departureGate,
        actualGate: hasLeft ? flight.departureGate : null,
      },
    },
    destinationDetails: { station: flight.destination },
    operationDetails: {
      status: isCancelled ? 'Canceled' : hasLeft ? 'Closed' : 'Normal',
      equipmentType: flight.aircraft,
      identifier: buildFlightIdentifier(flight),
      delays: delayMinutes > 0 ? [{ delayMinutes, note: flight.reason?.en }] : [],
      tripOperationTimes: {
        departureTimes: { scheduled: flight.departure, estimated: estimatedDeparture },
        airborneTime: hasLeft ? estimatedDeparture : null,
        scheduledArrivalTime: flight.arrival,
        touchDownTimes: {
          estimated: estimatedArrival,
          actual: hasArrived ? estimatedArrival : null,
        },
      },
    },
  };
}

/**
 * Only some of these fields are filled by `buildTripStatus`, and the others resolve to null.
 * `Journey` and `FlightIdentifier` are declared in `BOOKING_TYPES`, so a change there also affects
 * trips.
 */
export const TRIP_TYPES = /* GraphQL */ `
  input Input_TripRequest {
    beginDate: Date
    origin: String
    destination: String
    carrierCode: String
    identifier: String
    flightType: OperationsFlightType
    numberOfJourneys: Int
  }

  enum OperationsFlightType {
    All
    Connect
    Direct
    NonStop
    Through
  }

  type TripInformation {
    date: Date
    journeys: [Journey!]
  }

  type LegInformation {
    operatingInformation: FlightIdentifier
  }

  type TripStatus {
    tripStatusKey: String
    verified: Boolean
    irop: Boolean
    modifiedAgentName: String
    originDetails: OriginDetails
    destinationDetails: DestinationDetails
    operationDetails: OperationDetails
  }

  type OriginDetails {
    station: String
    status: String
    note: String
    gate: Gate
  }

  type DestinationDetails {
    station: String
    status: String
    note: String
    gate: Gate
    baggageClaim: String
  }

  type Gate {
    actualGate: String
    estimatedGate: String
  }

  type OperationDetails {
    status: LegStatus
    identifier: FlightIdentifier
    equipmentType: String
    equipmentTypeSuffix: String
    tailNumber: String
    tripOperationTimes: OperationTimes
    delays: [Delay!]
    comments: [OperationComment!]
    counts: Counts
    crewList: [CrewMember!]
    historyList: [HistoryEntry!]
    payloads: [Payload!]
  }

  enum LegStatus {
    BlockAllActivities
    Canceled
    Closed
    ClosedPending
    Mishap
    Normal
    Suspended
  }

  type OperationTimes {
    crewReportTime: String
    departureTimes: DepartureTimes
    offBlockTime: String
    movementAfterPushBackTime: String
    takeOffTime: String
    airborneTime: String
    nextInformationTime: String
    reclearanceTime: String
    returnToRampTime: String
    scheduledArrivalTime: String
    touchDownTimes: ArrivalTimes
    onBlockTimes: ArrivalTimes
  }

  type DepartureTimes {
    scheduled: String
    estimated: String
  }

  type ArrivalTimes {
    estimated: String
    forced: String
    actual: String
  }

  type Delay {
    tripOperationDelayKey: String
    delayCode: String
    delayMinutes: Int
    includeMvtMessage: Boolean
    note: String
  }

  type OperationComment {
    tripOperationCommentKey: String
    type: String
    text: String
  }

  type Counts {
    boardingCount: Int
    boardingSequence: Int
    cabinCrewCount: Int
    checkInCount: Int
    cockpitCrewCount: Int
    fuelOnboardIn: Int
    fuelOnboardOut: Int
    infantCount: Int
    nonRevenueCount: Int
    revenueCount: Int
    upLiftFuel: Int
    upLiftWeight: Int
  }

  type CrewMember {
    tripOperationCrewKey: String
    crewType: String
  }

  type HistoryEntry {
    tripOperationHistoryKey: String
    tripOperationHistoryCode: String
    createdHistoryDate: String
    detail: String
  }

  type Payload {
    compartment: String
    payloadType: String
    payloadCount: Int
    weight: Int
  }
`;
