export enum FlightStatus {
  Early = 0,
  Confirmed = 1,
  OnTime = 2,
  Departed = 3,
  Arrived = 4,
  Rebooked = 5,
  Delayed = 6,
  OtherAirline = 7,
  SeeDetails = 8,
  Cancelled = 9,
  Completed = 10,
  Pending = 11,
  Cancelling = 12,
  Suspended = 13,
  InFlight = 14,
}

const FLIGHT_STATUS_BY_RADAR_TEXT: ReadonlyMap<string | null | undefined, FlightStatus> = new Map([
  ['On Time', FlightStatus.OnTime],
  ['Departed', FlightStatus.Departed],
  ['Arrived', FlightStatus.Arrived],
  ['Cancelled', FlightStatus.Cancelled],
  ['Early', FlightStatus.Early],
  ['Delayed', FlightStatus.Delayed],
  ['Pending', FlightStatus.Pending],
  ['Cancelling', FlightStatus.Cancelling],
]);

/** Maps an arrival or departure status of the flight-information service. */
export function radarStatustoFlightStatus(
  text: string | null | undefined,
): FlightStatus | undefined {
  return FLIGHT_STATUS_BY_RADAR_TEXT.get(text);
}

/** Numbered as in the flight-change service. */
export enum FlightDirection {
  None = 0,
  Inbound = 1,
  Outbound = 2,
  Both = 3,
  RoundFrom = 4,
  RoundTo = 5,
  Unmapped = -1,
}

/** Numbered as in the reservation system. */
export enum FlightType {
  None = 0,
  NonStop = 1,
  Through = 2,
  Direct = 3,
  Connect = 4,
  All = 5,
}

/** Numbered as in the reservation system. */
export enum SegmentType {
  Normal = 0,
  CodeShareOperating = 1,
  CodeShareMarketing = 2,
  InterlineOutbound = 3,
  InterlineInbound = 4,
  /** Another carrier's flight, which the booking only lists. */
  Passive = 5,
}

/** Numbered as in the reservation system. */
export enum LiftStatus {
  Default = 0,
  CheckedIn = 1,
  Boarded = 2,
  NoShow = 3,
}

export enum BrevanCarrierCode {
  QB = 'QB',
  Q2 = 'Q2',
  Q3 = 'Q3',
}

export enum Season {
  Winter = 0,
  Spring = 1,
  Summer = 2,
  Fall = 3,
}

/** Why a journey was changed. Numbered as in the reservation system. */
export enum ChangeReasonCode {
  NoChange = 0,
  /** An irregular operation: a cancelled or badly delayed flight. */
  Irop = 1,
  ScheduleChange = 2,
  Move = 3,
  VoluntaryFlyAhead = 4,
  InvoluntaryFlyAhead = 5,
  SelfServiceRebooking = 6,
}

/** What happens to a journey when the traveller changes flights. Numbered as in the flight-change service. */
export enum ChangeOptionEnum {
  NoChange = 0,
  Change = 1,
  Cancel = 2,
}

export enum AirportSelectionIntent {
  Arrival = 0,
  Departure = 1,
}

/** The directions in which passengers can travel between the two stations of a market. */
export enum TravelLocationsRequired {
  BothTravel = 0,
  FromTravel = 1,
  None = 2,
  ToTravel = 3,
}
