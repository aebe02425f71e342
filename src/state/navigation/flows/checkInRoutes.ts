import type { Booking, BusinessRulesByRecordLocator } from '@/model/records';

export const checkInRoutes = {
  CheckInScreen: 'checkIn',
  CheckInPassengerSelectionScreen: 'checkInPassengerSelection',
  CheckInPersonalInfoScreen: 'checkInPersonalInfo',
  CheckInPassportInfoScreen: 'checkInPassportInfo',
  CheckInDestinationAddressScreen: 'checkInDestinationAddress',
  CheckInContactInfoScreen: 'checkInContactInfo',
  DangerousGoodsScreen: 'dangerousGoods',
  CustomizeYourTripScreen: 'customizeYourTrip',
  CheckInCompleteScreen: 'checkInComplete',
  BoardingPassScreen: 'boardingPass',
} as const;

/** The parameters of a step. Everything else about the check-in is in its slice. */
interface StepParams {
  /** The index of this step's passenger among all who check in, infants included. 0 for steps that are about all passengers. */
  paxIndex: number;
}

export interface CheckInParams {
  [checkInRoutes.CheckInPassengerSelectionScreen]: StepParams;
  [checkInRoutes.CheckInPersonalInfoScreen]: StepParams;
  [checkInRoutes.CheckInContactInfoScreen]: StepParams;
  [checkInRoutes.CheckInPassportInfoScreen]: StepParams;
  [checkInRoutes.CheckInDestinationAddressScreen]: StepParams;
  [checkInRoutes.DangerousGoodsScreen]: StepParams;
  [checkInRoutes.CustomizeYourTripScreen]: StepParams & {
    /** Whether bundles were added or removed, if the traveller returns from choosing them. */
    bundles?: 'added' | 'removed';
  };
  /** The names of the passengers who get their boarding pass from an agent, by reason. */
  [checkInRoutes.CheckInCompleteScreen]: { blockSsr: string[]; basicFare: string[] };
  [checkInRoutes.BoardingPassScreen]: {
    booking: Booking;
    journeyKey: string;
    businessRules?: BusinessRulesByRecordLocator;
  };
}
