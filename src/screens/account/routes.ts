/*
 * Maps the identifiers of the account screens to functions that return their components. To add a
 * screen, import its component and add an entry under its identifier. The identifier needn't match
 * the component's name, as `AddTravelIdScreen` and `AddTravelId` show.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { AccountAddressScreen } from './accountAddress';
import { AccountInformationScreen } from './accountInformation';
import { MyAccountAddAddressScreen } from './addAddress';
import { AddTravelId } from './addTravelId';
import { AppTermsScreen } from './appTerms';
import { ChangePasswordScreen } from './changePassword';
import { EditAccountInformationScreen } from './editAccountInformation';
import { HomeSideNavigationScreen } from './homeSideNavigation';
import { MyAccountScreen } from './myAccount';
import { NotificationsScreen } from './notifications';
import { QuiloraScreen } from './quilora';
import { SettingsScreen } from './settings';
import { AccountTravelIdentificationScreen } from './travelIdentification';

/**
 * The values are functions that return a component, not components to render directly, so an
 * import is read when its function is called and not while this object is built. `satisfies`
 * checks the entries against `FlowScreens` but keeps the exact keys in the type.
 */
export const accountScreens = {
  [NavigationIdentifier.QuiloraScreen]: () => QuiloraScreen,
  [NavigationIdentifier.HomeSideNavigationScreen]: () => HomeSideNavigationScreen,
  [NavigationIdentifier.MyAccountScreen]: () => MyAccountScreen,
  [NavigationIdentifier.AccountAddressScreen]: () => AccountAddressScreen,
  [NavigationIdentifier.MyAccountAddAddressScreen]: () => MyAccountAddAddressScreen,
  [NavigationIdentifier.AccountInformationScreen]: () => AccountInformationScreen,
  [NavigationIdentifier.EditAccountInformationScreen]: () => EditAccountInformationScreen,
  [NavigationIdentifier.AccountTravelIdentificationScreen]: () => AccountTravelIdentificationScreen,
  [NavigationIdentifier.AddTravelIdScreen]: () => AddTravelId,
  [NavigationIdentifier.ChangePasswordScreen]: () => ChangePasswordScreen,
  [NavigationIdentifier.SettingsScreen]: () => SettingsScreen,
  [NavigationIdentifier.AppTermsScreen]: () => AppTermsScreen,
  [NavigationIdentifier.NotificationsScreen]: () => NotificationsScreen,
} satisfies FlowScreens;
