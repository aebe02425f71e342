import type {
  AccessRules,
  AppUpdate,
  BusinessRulesByRecordLocator,
  JourneyRules,
  UpcomingFlight,
} from '@/model/records';
import type { AppUpdateResponse, BusinessRulesByRecordLocatorResponse } from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { itemsOf, pick, readTime, type Sparse } from './answers';

/** This answer arrives unchecked. Rules that lack a part are refused: they would read as if nothing were allowed. */
export function mapBusinessRulesByRecordLocatorResponseToMemory(
  response: Sparse<BusinessRulesByRecordLocatorResponse>,
): BusinessRulesByRecordLocator {
  const { result } = response;
  const { journeys, bookingDetails } = result?.accessRules ?? {};
  if (result && !(result.upComingFlights && journeys && bookingDetails)) {
    throw new Error("The booking's rules are incomplete");
  }
  return {
    ...readFlags(response, 'success'),
    ...pick(response, 'error'),
    result: {
      upComingFlights: itemsOf(result?.upComingFlights).map(mapUpcomingFlight),
      accessRules: mapAccessRules(result?.accessRules),
    },
  };
}

function mapUpcomingFlight(flight: Sparse<UpcomingFlight>): UpcomingFlight {
  return {
    ...readFlags(flight, 'flyingIn24Hours', 'isPastCutOff', 'canCheckIn'),
    ...pick(flight, 'originalSTD'),
    departureStationCode: flight.departureStationCode ?? '',
    sellKey: flight.sellKey ?? '',
    checkinCriteria: mapIfDefined(flight.checkinCriteria, criteria =>
      itemsOf(criteria).map(({ passenger, passengerJourneys }) => ({
        passenger: { passengerNumber: passenger?.passengerNumber ?? 0 },
        passengerJourneys: itemsOf(passengerJourneys).map(journey =>
          readFlags(journey, 'hasBlockBoardingPassSSRs', 'isCheckedIn', 'canCheckIn'),
        ),
      })),
    ),
    originalFlightDesignator: mapIfDefined(flight.originalFlightDesignator, designator =>
      pick(designator, 'carrierCode', 'flightNumber'),
    ),
  };
}

function mapAccessRules(rules: Sparse<AccessRules> | null | undefined): AccessRules {
  return {
    ...readFlags(
      rules,
      'canChangeFlight',
      'canCancelFlight',
      'canChangeSeat',
      'showSeatWarningMessage',
      'canChangeBag',
      'showContactCallCenter',
      'showContactBrevanJauntra',
      'showContactTravelAgency',
      'showContactGroups',
      'showMustSignIn',
      'showBasicFareMessage',
      'showStaffTravel',
      'showChangeUnavailable',
      'showUpgradeDowngrade',
      'isEligibleForCreditCardRefund',
    ),
    journeys: itemsOf(rules?.journeys).map(mapJourneyRules),
    bookingDetails: readFlags(
      rules?.bookingDetails,
      'isAgencyBooking',
      'isStaffTravelStandby',
      'isStaffTravelConfirmed',
      'isStaffTravelBoardMemberOrExecutive',
      'isStaffTravelJumpSeat',
      'isStaffTravelStandbyZC',
    ),
  };
}

function mapJourneyRules(rules: Sparse<JourneyRules>): JourneyRules {
  return {
    ...readFlags(
      rules,
      'isCodeShare',
      'isInterline',
      'isQBTicketed',
      'isInterlineUnilateral',
      'firstFlightIsQB',
      'isIROP',
      'isPotentialIROP',
      'isSameDay',
      'isMultiDayComp',
      'isSameDayComp',
      'isBasicFare',
      'canChangeFlight',
      'canDoVoluntaryChange',
      'canCancelFlight',
      'showBoardingPassCheckIn',
    ),
    ...pick(
      rules,
      'multiDayCompEventReasonEN',
      'multiDayCompEventReasonFR',
      'sameDayCompEventReasonEN',
      'sameDayCompEventReasonFR',
    ),
    inboundOutbound: rules.inboundOutbound ?? 0,
    iropMinDate: readTime(rules.iropMinDate),
    iropMaxDate: readTime(rules.iropMaxDate),
  };
}

/** A flag that the answer lacks is not set. */
function readFlags<Name extends string, Answer extends { [Flag in Name]?: boolean | null }>(
  answer: Answer | null | undefined,
  ...names: Name[]
): Record<Name, boolean>;
function readFlags(answer: Readonly<Record<string, unknown>> | null, ...names: string[]) {
  return Object.fromEntries(names.map(name => [name, answer?.[name] ?? false]));
}

export function mapAppUpdateResponseToMemory(response: AppUpdateResponse): AppUpdate[] {
  return (response ?? []).map(update => pick(update, 'forceUpdate'));
}
