export const checkInRoutes = {
  CheckInScreen: 'checkIn',
  CheckInPassengerSelectionScreen: 'checkInPassengerSelection',
  CheckInPersonalInfoScreen: 'checkInPersonalInfo',
  CheckInPassportInfoScreen: 'checkInPassportInfo',
  CheckInDestinationAddressScreen: 'checkInDestinationAddress',
  CheckInContactInfoScreen: 'checkInContactInfo',
  DangerousGoodsScreen: 'dangerousGoods',
  CheckInCompleteScreen: 'checkInComplete',
} as const;

/** Everything else about a check-in stands in its slice. */
interface StepParams {
  /** Whom the step is about: the place among those who check in, infants included. */
  paxIndex: number;
}

export interface CheckInParams {
  [checkInRoutes.CheckInPassengerSelectionScreen]: StepParams;
  [checkInRoutes.CheckInPersonalInfoScreen]: StepParams;
  [checkInRoutes.CheckInContactInfoScreen]: StepParams;
  [checkInRoutes.CheckInPassportInfoScreen]: StepParams;
  [checkInRoutes.CheckInDestinationAddressScreen]: StepParams;
  [checkInRoutes.DangerousGoodsScreen]: StepParams;
  /** The names of those whom an agent hands their boarding pass, by the reason. */
  [checkInRoutes.CheckInCompleteScreen]: { blockSsr: string[]; basicFare: string[] };
}
