/*
 * Maps each screen of the check-in flow to a function that returns its component. The component is
 * looked up when that function is called, not while this module is evaluated, so an import cycle
 * through a screen doesn't capture a binding that has no value yet.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { BoardingPassScreen } from './boardingPass';
import { CheckInCompleteScreen } from './checkInComplete';
import { CheckInContactInfoScreen } from './contactInfo';
import { CustomizeYourTripScreen } from './customizeTrip';
import { DangerousGoodsScreen } from './dangerousGoods';
import { CheckInDestinationAddressScreen } from './destinationAddress';
import { CheckInPassengerSelectionScreen } from './passengerSelection';
import { CheckInPassportInfoScreen } from './passportInfo';
import { CheckInPersonalInfoScreen } from './personalInfo';

/**
 * `satisfies` checks the map against `FlowScreens` but keeps the map's own type, so its exact keys
 * and components stay known to code that imports it.
 */
export const checkInScreens = {
  [NavigationIdentifier.BoardingPassScreen]: () => BoardingPassScreen,
  [NavigationIdentifier.CheckInPassengerSelectionScreen]: () => CheckInPassengerSelectionScreen,
  [NavigationIdentifier.CheckInPassportInfoScreen]: () => CheckInPassportInfoScreen,
  [NavigationIdentifier.CheckInContactInfoScreen]: () => CheckInContactInfoScreen,
  [NavigationIdentifier.CheckInDestinationAddressScreen]: () => CheckInDestinationAddressScreen,
  [NavigationIdentifier.CheckInPersonalInfoScreen]: () => CheckInPersonalInfoScreen,
  [NavigationIdentifier.DangerousGoodsScreen]: () => DangerousGoodsScreen,
  [NavigationIdentifier.CustomizeYourTripScreen]: () => CustomizeYourTripScreen,
  [NavigationIdentifier.CheckInCompleteScreen]: () => CheckInCompleteScreen,
} satisfies FlowScreens;
