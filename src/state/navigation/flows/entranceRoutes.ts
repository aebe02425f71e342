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

  /**
   * What the new member has entered so far. Each step adds its own entries, and passes everything on to the next or the previous
   * step.
   */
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
