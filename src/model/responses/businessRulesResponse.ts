import { type Accepted, flag, list, nullable, number, object, sparse, text } from './format';

const checkinCriterion = object({
  passenger: object({ passengerNumber: number }),
  passengerJourneys: nullable(
    list(object({ hasBlockBoardingPassSSRs: flag, isCheckedIn: flag, canCheckIn: flag })),
  ),
});

const upcomingFlight = object({
  departureStationCode: text,
  flyingIn24Hours: flag,
  isPastCutOff: flag,
  canCheckIn: flag,
  checkinCriteria: nullable(list(checkinCriterion)),
  originalFlightDesignator: nullable(sparse({ carrierCode: text, flightNumber: text })),
  originalSTD: nullable(text),
  sellKey: text,
});

const journeyRules = object({
  inboundOutbound: number,
  isCodeShare: flag,
  isInterline: flag,
  isInterlineUnilateral: flag,
  isQBTicketed: flag,
  firstFlightIsQB: flag,
  isIROP: flag,
  isPotentialIROP: flag,
  isSameDay: flag,
  isMultiDayComp: flag,
  isSameDayComp: flag,
  isBasicFare: flag,
  multiDayCompEventReasonEN: nullable(text),
  multiDayCompEventReasonFR: nullable(text),
  sameDayCompEventReasonEN: nullable(text),
  sameDayCompEventReasonFR: nullable(text),
  canChangeFlight: flag,
  canDoVoluntaryChange: flag,
  canCancelFlight: flag,
  showBoardingPassCheckIn: flag,
  iropMinDate: text,
  iropMaxDate: text,
});

const accessRules = object({
  journeys: list(journeyRules),
  bookingDetails: object({
    isAgencyBooking: flag,
    isStaffTravelStandby: flag,
    isStaffTravelConfirmed: flag,
    isStaffTravelBoardMemberOrExecutive: flag,
    isStaffTravelJumpSeat: flag,
    isStaffTravelStandbyZC: flag,
  }),
  canChangeFlight: flag,
  canCancelFlight: flag,
  canChangeSeat: flag,
  showSeatWarningMessage: flag,
  canChangeBag: flag,
  showContactCallCenter: flag,
  showContactBrevanJauntra: flag,
  showContactTravelAgency: flag,
  showContactGroups: flag,
  showMustSignIn: flag,
  showBasicFareMessage: flag,
  showStaffTravel: flag,
  showChangeUnavailable: flag,
  showUpgradeDowngrade: flag,
  isEligibleForCreditCardRefund: nullable(flag),
});

export const businessRulesByRecordLocatorResponseSchema = object({
  success: flag,
  error: nullable(text),
  result: nullable(object({ upComingFlights: list(upcomingFlight), accessRules })),
});
export interface BusinessRulesByRecordLocatorResponse extends Accepted<
  typeof businessRulesByRecordLocatorResponseSchema
> {}

export const appUpdateResponseSchema = nullable(list(object({ forceUpdate: flag })));
export type AppUpdateResponse = Accepted<typeof appUpdateResponseSchema>;
