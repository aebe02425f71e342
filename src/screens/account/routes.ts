import { type FlowScreens, NavigationIdentifier } from '@/state';

import { AccountInformationScreen } from './accountInformation';
import { HomeSideNavigationScreen } from './homeSideNavigation';

export const accountScreens: FlowScreens = {
  [NavigationIdentifier.HomeSideNavigationScreen]: () => HomeSideNavigationScreen,
  [NavigationIdentifier.AccountInformationScreen]: () => AccountInformationScreen,
};
