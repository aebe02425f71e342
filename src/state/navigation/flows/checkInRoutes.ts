import type { BookingCheckInJourneyRequirements } from '@/model/records';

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

export interface CheckInParams {
  [checkInRoutes.CheckInPassengerSelectionScreen]: {
    requirements: BookingCheckInJourneyRequirements;
  };
}
