/** What the airline lets the traveller do with one booking. */
export interface BusinessRulesByRecordLocator {
  success: boolean;
  error?: string;
  result: {
    upComingFlights: UpcomingFlight[];
    accessRules: AccessRules;
  };
}

export interface UpcomingFlight {
  departureStationCode: string;
  flyingIn24Hours: boolean;
  isPastCutOff: boolean;
  canCheckIn: boolean;
  checkinCriteria?: CheckinCriterion[];
  /** The flight before a change. `originalSTD` is its scheduled departure. */
  originalFlightDesignator?: { carrierCode?: string; flightNumber?: string };
  originalSTD?: string;
  sellKey: string;
}

interface CheckinCriterion {
  passenger: { passengerNumber: number };
  passengerJourneys: {
    hasBlockBoardingPassSSRs: boolean;
    isCheckedIn: boolean;
    canCheckIn: boolean;
  }[];
}

export interface AccessRules {
  canChangeFlight: boolean;
  canCancelFlight: boolean;
  canChangeSeat: boolean;
  showSeatWarningMessage: boolean;
  canChangeBag: boolean;
  showContactCallCenter: boolean;
  showContactBrevanJauntra: boolean;
  showContactTravelAgency: boolean;
  showContactGroups: boolean;
  showMustSignIn: boolean;
  showBasicFareMessage: boolean;
  showStaffTravel: boolean;
  showChangeUnavailable: boolean;
  showUpgradeDowngrade: boolean;
  isEligibleForCreditCardRefund: boolean;
  journeys: JourneyRules[];
  bookingDetails: BookingKindRules;
}

interface BookingKindRules {
  isAgencyBooking: boolean;
  isStaffTravelStandby: boolean;
  isStaffTravelConfirmed: boolean;
  isStaffTravelBoardMemberOrExecutive: boolean;
  isStaffTravelJumpSeat: boolean;
  isStaffTravelStandbyZC: boolean;
}

export interface JourneyRules {
  /** A `FlightDirection`: outbound for the booking's first journey, inbound for the others. */
  inboundOutbound: number;
  isCodeShare: boolean;
  isInterline: boolean;
  isQBTicketed: boolean;
  isInterlineUnilateral: boolean;
  firstFlightIsQB: boolean;
  /** An irregular operation: the airline has disrupted the journey. */
  isIROP: boolean;
  isPotentialIROP: boolean;
  isSameDay: boolean;
  isMultiDayComp: boolean;
  isSameDayComp: boolean;
  isBasicFare: boolean;
  canChangeFlight: boolean;
  canDoVoluntaryChange: boolean;
  canCancelFlight: boolean;
  showBoardingPassCheckIn: boolean;
  multiDayCompEventReasonEN?: string;
  multiDayCompEventReasonFR?: string;
  sameDayCompEventReasonEN?: string;
  sameDayCompEventReasonFR?: string;
  /** The first and the last day to which a disrupted journey can be moved. Empty if the airline offers none. */
  iropMinDate: string;
  iropMaxDate: string;
}
