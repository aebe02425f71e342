import { type FlowScreens, NavigationIdentifier } from '@/state';

import { AccountInformationScreen } from './accountInformation';
import { AppTermsScreen } from './appTerms';
import { HomeSideNavigationScreen } from './homeSideNavigation';
import { NotificationsScreen } from './notifications';
import { SettingsScreen } from './settings';

export const accountScreens: FlowScreens = {
  [NavigationIdentifier.HomeSideNavigationScreen]: () => HomeSideNavigationScreen,
  [NavigationIdentifier.AccountInformationScreen]: () => AccountInformationScreen,
  [NavigationIdentifier.SettingsScreen]: () => SettingsScreen,
  [NavigationIdentifier.AppTermsScreen]: () => AppTermsScreen,
  [NavigationIdentifier.NotificationsScreen]: () => NotificationsScreen,
};
