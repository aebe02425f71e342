/*
 * Maps the navigation identifiers of the welcome, gating, sign-in and sign-up pages to their
 * components. Each entry is a function that returns the component, so the component is looked up
 * when the entry is called.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { GatingScreen } from './gating';
import { SignInScreen } from './signIn';
import { CreateQuiloraAddress } from './signUp/address';
import { SignUpCreateAccountScreen } from './signUp/createAccount';
import { SignUpPersonalInformationScreen } from './signUp/personalInformation';
import { AccountCreatedScreen } from './signUp/accountCreated';
import { SignUpPhoneNumberScreen } from './signUp/phoneNumber';
import { WelcomeScreen } from './welcome';

/**
 * `satisfies` checks the map against `FlowScreens` but keeps its exact keys in the type. A new
 * page needs an entry here under the identifier that `openScreen` is given.
 */
export const entranceScreens = {
  [NavigationIdentifier.WelcomeScreen]: () => WelcomeScreen,
  [NavigationIdentifier.GatingScreen]: () => GatingScreen,
  [NavigationIdentifier.SignInScreen]: () => SignInScreen,
  [NavigationIdentifier.SignUpCreateAccountScreen]: () => SignUpCreateAccountScreen,
  [NavigationIdentifier.SignUpPersonalInformationScreen]: () => SignUpPersonalInformationScreen,
  [NavigationIdentifier.CreateQuiloraAddressScreen]: () => CreateQuiloraAddress,
  [NavigationIdentifier.SignUpPhoneNumberScreen]: () => SignUpPhoneNumberScreen,
  [NavigationIdentifier.SignUpAccountCreatedScreen]: () => AccountCreatedScreen,
} satisfies FlowScreens;
