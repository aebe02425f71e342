/*
 * Maps the answer with the rules for a booking, which say what the app may offer, and the answer
 * about app updates. Flags go through `pickFlags`, where a missing one counts as false. An
 * incomplete answer would therefore read as a booking for which nothing is allowed, so the main
 * function checks for the essential parts before it maps any. The helpers below it then cover
 * upcoming flights, the booking as a whole and its single journeys.
 */
import type {
  AccessRules,
  AppUpdate,
  BusinessRulesByRecordLocator,
  JourneyRules,
  UpcomingFlight,
} from '@/model/records';
import type { AppUpdateResponse, BusinessRulesByRecordLocatorResponse } from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { itemsOf, normalizeTime, pick, type Sparse } from './sparseResponses';

/**
 * No schema has checked this response. Throws if `result` lacks one of its parts, so that the app does not act as if nothing were
 * allowed.
 */
export function mapBusinessRulesByRecordLocatorResponseToMemory(
  response: Sparse<BusinessRulesByRecordLocatorResponse>,
): BusinessRulesByRecordLocator {
  const { result } = response;
  // The empty object lets the destructuring succeed when the result or its rules are missing,
  // which leaves both names undefined for the check below.
  const { journeys, bookingDetails } = result?.accessRules ?? {};
  // Only a result that is present gets checked. An empty list is truthy and passes, while null or
  // an absent part throws. An answer without a result goes through with no flights and with false
  // flags, and its `success` and `error` tell the caller why.
  if (result && !(result.upComingFlights && journeys && bookingDetails)) {
    throw new Error("The booking's rules are incomplete");
  }
  return {
    ...pickFlags(response, 'success'),
    ...pick(response, 'error'),
    result: {
      upComingFlights: itemsOf(result?.upComingFlights).map(mapUpcomingFlight),
      accessRules: mapAccessRules(result?.accessRules),
    },
  };
}

/**
 * The station code and sell key fall back to empty strings and a passenger number to 0. The
 * check-in criteria and the original designator have no such fallback, so their absence stays
 * visible.
 */
function mapUpcomingFlight(flight: Sparse<UpcomingFlight>): UpcomingFlight {
  return {
    ...pickFlags(flight, 'flyingIn24Hours', 'isPastCutOff', 'canCheckIn'),
    ...pick(flight, 'originalSTD'),
    departureStationCode: flight.departureStationCode ?? '',
    sellKey: flight.sellKey ?? '',
    checkinCriteria: mapIfDefined(flight.checkinCriteria, criteria =>
      itemsOf(criteria).map(({ passenger, passengerJourneys }) => ({
        passenger: { passengerNumber: passenger?.passengerNumber ?? 0 },
        passengerJourneys: itemsOf(passengerJourneys).map(journey =>
          pickFlags(journey, 'hasBlockBoardingPassSSRs', 'isCheckedIn', 'canCheckIn'),
        ),
      })),
    ),
    originalFlightDesignator: mapIfDefined(flight.originalFlightDesignator, designator =>
      pick(designator, 'carrierCode', 'flightNumber'),
    ),
  };
}

/**
 * These flags concern the whole booking. `canChangeFlight` and `canCancelFlight` exist for each
 * journey too and are copied separately, so the two levels can disagree. A new flag has to be
 * listed here to reach the record.
 */
function mapAccessRules(rules: Sparse<AccessRules> | null | undefined): AccessRules {
  return {
    ...pickFlags(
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
    bookingDetails: pickFlags(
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

/**
 * The event reasons are kept in both languages, so the choice is left to the reader of the record.
 * A missing direction becomes 0, and both IROP dates pass through `normalizeTime`.
 */
function mapJourneyRules(rules: Sparse<JourneyRules>): JourneyRules {
  return {
    ...pickFlags(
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
    iropMinDate: normalizeTime(rules.iropMinDate),
    iropMaxDate: normalizeTime(rules.iropMaxDate),
  };
}

/** Flags that are missing in the response are false. */
function pickFlags<Name extends string, Source extends { [Flag in Name]?: boolean | null }>(
  source: Source | null | undefined,
  ...names: Name[]
): Record<Name, boolean>;
/**
 * Callers see just the typed signature above, which limits the names to flags of the source; this
 * one is loose so that fields can be read by name. `??` replaces null and undefined alone: for {
 * isIROP: true, isSameDay: null } the result is true and false. Without a source, each requested
 * flag is false.
 */
function pickFlags(source: Readonly<Record<string, unknown>> | null, ...names: string[]) {
  return Object.fromEntries(names.map(name => [name, source?.[name] ?? false]));
}

/**
 * The response is itself the list and may be missing, which gives no updates.
 */
export function mapAppUpdateResponseToMemory(response: AppUpdateResponse): AppUpdate[] {
  return (response ?? []).map(update => pick(update, 'forceUpdate'));
}
