import type { JourneyGraphResponse, TripInfoByLegGraphResponse } from '@/cache';

import type { LegStatus, OperationsFlightType } from '../schema/enumerations';
import { operation } from './registry';

interface FlightVariables {
  /** A date, or a date and time in local station time. */
  beginDate?: string;
  origin?: string;
  destination?: string;
  carrierCode?: string;
  /** The flight number. */
  identifier?: string;
}

export interface TripInfoVariables extends FlightVariables {
  numberOfJourneys?: number;
  flightType?: OperationsFlightType;
}

/** The journeys on a date, between two stations or under a flight number. */
export const GetTripInfos = operation<
  { tripInformationSimple: { journeys: JourneyGraphResponse[] | null }[] | null },
  TripInfoVariables
>(/* GraphQL */ `
  query tripInfoSimple(
    $beginDate: Date
    $destination: String
    $numberOfJourneys: Int
    $origin: String
    $carrierCode: String
    $identifier: String
    $flightType: OperationsFlightType
  ) {
    tripInformationSimple(
      request: {
        beginDate: $beginDate
        destination: $destination
        numberOfJourneys: $numberOfJourneys
        origin: $origin
        carrierCode: $carrierCode
        identifier: $identifier
        flightType: $flightType
      }
    ) {
      date
      journeys {
        designator {
          arrival
          departure
          destination
          origin
        }
        journeyKey
        segments {
          designator {
            arrival
            departure
            destination
            origin
          }
          externalIdentifier {
            carrierCode
            identifier
            opSuffix
          }
          identifier {
            carrierCode
            identifier
            opSuffix
          }
          isSeatmapViewable
          legs {
            designator {
              arrival
              departure
              destination
              origin
            }
            legKey
          }
          segmentKey
          segmentType
        }
      }
    }
  }
`);

/** The carrier that operates a leg, and its flight number. */
export const GetTripInfoByLegSimpleV2 = operation<
  { tripInformationByLegSimplev2: TripInfoByLegGraphResponse[] | null },
  FlightVariables
>(/* GraphQL */ `
  query tripInfoByLegSimpleV2(
    $beginDate: Date
    $destination: String
    $origin: String
    $carrierCode: String
    $identifier: String
  ) {
    tripInformationByLegSimplev2(
      request: {
        beginDate: $beginDate
        destination: $destination
        origin: $origin
        carrierCode: $carrierCode
        identifier: $identifier
      }
    ) {
      operatingInformation {
        identifier
        carrierCode
      }
    }
  }
`);

/** The current status of a leg. Times are texts, in the stations' local time. */
interface TripStatus {
  operationDetails: {
    status: LegStatus | null;
    equipmentType: string | null;
    tripOperationTimes: TripOperationTimes | null;
  } | null;
}

interface TripOperationTimes {
  departureTimes: { scheduled: string | null; estimated: string | null } | null;
  airborneTime: string | null;
  scheduledArrivalTime: string | null;
  touchDownTimes: { estimated: string | null; actual: string | null } | null;
}

export const GetTripStatusByLegKeys = operation<
  { tripInformationStatusv2: TripStatus | null },
  { legKey: string }
>(/* GraphQL */ `
  query tripStatusByLegKeys($legKey: String) {
    tripInformationStatusv2(legKey: $legKey) {
      destinationDetails {
        baggageClaim
        gate {
          actualGate
          estimatedGate
        }
        note
        station
        status
      }
      irop
      modifiedAgentName
      operationDetails {
        comments {
          text
          tripOperationCommentKey
          type
        }
        counts {
          boardingCount
          boardingSequence
          cabinCrewCount
          checkInCount
          cockpitCrewCount
          fuelOnboardIn
          fuelOnboardOut
          infantCount
          nonRevenueCount
          revenueCount
          upLiftFuel
          upLiftWeight
        }
        crewList {
          crewType
          tripOperationCrewKey
        }
        delays {
          delayCode
          delayMinutes
          includeMvtMessage
          note
          tripOperationDelayKey
        }
        equipmentType
        equipmentTypeSuffix
        historyList {
          createdHistoryDate
          detail
          tripOperationHistoryKey
          tripOperationHistoryCode
        }
        identifier {
          carrierCode
          identifier
          opSuffix
        }
        payloads {
          compartment
          payloadCount
          payloadType
          weight
        }
        status
        tailNumber
        tripOperationTimes {
          airborneTime
          crewReportTime
          departureTimes {
            estimated
            scheduled
          }
          movementAfterPushBackTime
          nextInformationTime
          offBlockTime
          onBlockTimes {
            actual
            estimated
            forced
          }
          reclearanceTime
          returnToRampTime
          scheduledArrivalTime
          takeOffTime
          touchDownTimes {
            actual
            estimated
            forced
          }
        }
      }
      originDetails {
        gate {
          actualGate
          estimatedGate
        }
        note
        station
        status
      }
      tripStatusKey
      verified
    }
  }
`);
