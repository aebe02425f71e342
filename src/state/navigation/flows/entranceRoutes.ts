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
}
