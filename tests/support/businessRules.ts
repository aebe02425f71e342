import type {
  BusinessRulesByRecordLocator,
  JourneyRules,
  UpcomingFlight,
} from '../../src/model/records';

/** The business rules of an ordinary booking. A test adds what matters to it. */
export function makeBusinessRules(journeys: Partial<JourneyRules>[]): BusinessRulesByRecordLocator {
  return {
    success: true,
    result: {
      upComingFlights: [],
      accessRules: {
        canChangeFlight: true,
        canCancelFlight: true,
        canChangeSeat: true,
        showSeatWarningMessage: false,
        canChangeBag: true,
        showContactCallCenter: false,
        showContactBrevanJauntra: false,
        showContactTravelAgency: false,
        showContactGroups: false,
        showMustSignIn: false,
        showBasicFareMessage: false,
        showStaffTravel: false,
        showChangeUnavailable: false,
        showUpgradeDowngrade: false,
        isEligibleForCreditCardRefund: false,
        journeys: journeys.map(makeJourneyRules),
        bookingDetails: {
          isAgencyBooking: false,
          isStaffTravelStandby: false,
          isStaffTravelConfirmed: false,
          isStaffTravelBoardMemberOrExecutive: false,
          isStaffTravelJumpSeat: false,
          isStaffTravelStandbyZC: false,
        },
      },
    },
  };
}

const makeJourneyRules = (parts: Partial<JourneyRules>): JourneyRules => ({
  inboundOutbound: 2,
  isCodeShare: false,
  isInterline: false,
  isQBTicketed: true,
  isInterlineUnilateral: false,
  firstFlightIsQB: true,
  isIROP: false,
  isPotentialIROP: false,
  isSameDay: false,
  isMultiDayComp: false,
  isSameDayComp: false,
  isBasicFare: false,
  canChangeFlight: true,
  canDoVoluntaryChange: true,
  canCancelFlight: true,
  showBoardingPassCheckIn: true,
  iropMinDate: '0001-01-01T00:00:00',
  iropMaxDate: '0001-01-01T00:00:00',
  ...parts,
});

interface PassengerOnFlight {
  isCheckedIn?: boolean;
  canCheckIn?: boolean;
  hasBlockBoardingPassSSRs?: boolean;
}

/** A journey from Toronto that leaves within a day, with the check-in status of each passenger on each flight. */
export const makeUpcomingFlight = (
  passengers: readonly (readonly PassengerOnFlight[])[],
): UpcomingFlight => ({
  departureStationCode: 'YYZ',
  flyingIn24Hours: true,
  isPastCutOff: false,
  canCheckIn: true,
  sellKey: '',
  checkinCriteria: passengers.map((flights, passengerNumber) => ({
    passenger: { passengerNumber },
    passengerJourneys: flights.map(flight => ({
      isCheckedIn: false,
      canCheckIn: false,
      hasBlockBoardingPassSSRs: false,
      ...flight,
    })),
  })),
});
