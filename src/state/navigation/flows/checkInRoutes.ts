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

/** Everything else about a check-in stands in its slice. */
interface StepParams {
  /** Whom the step is about: the place among those who check in, infants included. 0 for steps that are about all. */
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
    /** What has become of the bundles, for those who come from them. */
    bundles?: 'added' | 'removed';
  };
  /** The names of those whom an agent hands their boarding pass, by the reason. */
  [checkInRoutes.CheckInCompleteScreen]: { blockSsr: string[]; basicFare: string[] };
  [checkInRoutes.BoardingPassScreen]: {
    booking: Booking;
    journeyKey: string;
    businessRules?: BusinessRulesByRecordLocator;
  };
}
