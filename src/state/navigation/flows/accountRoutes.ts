import type { NavitaireUserAddress, TravelDocument } from '@/model/records';

export const accountRoutes = {
  QuiloraScreen: 'quilora',
  HomeSideNavigationScreen: 'homeSideNavigation',
  NotificationsScreen: 'notificationsScreen',
  MyAccountScreen: 'myAccount',
  AccountInformationScreen: 'accountInformation',
  EditAccountInformationScreen: 'editAccountInformation',
  AccountTravelIdentificationScreen: 'accountTravelIdentification',
  AddTravelIdScreen: 'addTravelId',
  AccountAddressScreen: 'accountAddress',
  MyAccountAddAddressScreen: 'myAccountAddAddress',
  ChangePasswordScreen: 'changePasswordScreen',
  SettingsScreen: 'settings',
  AppTermsScreen: 'appTerms',
} as const;

export interface AccountParams {
  [accountRoutes.AccountAddressScreen]: {
    /** As they were just loaded. */
    addresses: NavitaireUserAddress[];
  };
  [accountRoutes.MyAccountAddAddressScreen]: {
    /** The member's addresses, of which the default one is changed. None: a first one is added. */
    addresses: NavitaireUserAddress[];
  };
  [accountRoutes.AccountTravelIdentificationScreen]: {
    /** As they were just loaded. */
    documents: TravelDocument[];
  };
  [accountRoutes.AddTravelIdScreen]: { documents: TravelDocument[] };
}
