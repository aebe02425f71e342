import { type FlowScreens, NavigationIdentifier } from '@/state';

import { HomeSideNavigationScreen } from './homeSideNavigation';

export const accountScreens: FlowScreens = {
  [NavigationIdentifier.HomeSideNavigationScreen]: () => HomeSideNavigationScreen,
};
