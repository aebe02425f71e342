import { type FlowScreens, NavigationIdentifier } from '@/state';

import { GatingScreen } from './gating';
import { SignInScreen } from './signIn';
import { WelcomeScreen } from './welcome';

export const entranceScreens: FlowScreens = {
  [NavigationIdentifier.WelcomeScreen]: () => WelcomeScreen,
  [NavigationIdentifier.GatingScreen]: () => GatingScreen,
  [NavigationIdentifier.SignInScreen]: () => SignInScreen,
};
