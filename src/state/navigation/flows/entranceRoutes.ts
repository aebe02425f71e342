import type { SignUpAccountInformation } from '@/model/records';

export const entranceRoutes = {
  WelcomeScreen: 'welcomeScreen',
  GatingScreen: 'gatingScreen',
  SignInScreen: 'signIn',
  SignUpCreateAccountScreen: 'signUpCreateAccount',
  SignUpPersonalInformationScreen: 'signUpPersonalInformation',
  SignUpPhoneNumberScreen: 'signUpPhoneNumber',
  CreateQuiloraAddressScreen: 'createQuiloraAddress',
  SignUpAccountCreatedScreen: 'signUpAccountCreated',
} as const;

export interface EntranceParams {
  [entranceRoutes.SignInScreen]: { isAppLaunch: boolean };

  /** What was entered so far. Forwards and backwards, each step hands it on with its own entries. */
  [entranceRoutes.SignUpCreateAccountScreen]: SignUpAccountInformation;
  [entranceRoutes.SignUpPersonalInformationScreen]: SignUpAccountInformation;
  [entranceRoutes.CreateQuiloraAddressScreen]: SignUpAccountInformation;
  [entranceRoutes.SignUpPhoneNumberScreen]: SignUpAccountInformation;
  [entranceRoutes.SignUpAccountCreatedScreen]: {
    firstName: string;
    quiloraNumber: string;
    email: string;
  };
}
