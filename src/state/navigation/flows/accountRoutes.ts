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
    /** The member's addresses, just loaded. */
    addresses: NavitaireUserAddress[];
  };
  [accountRoutes.MyAccountAddAddressScreen]: {
    /** The member's addresses. The screen changes the default one, or adds a first one if there are none. */
    addresses: NavitaireUserAddress[];
  };
  [accountRoutes.AccountTravelIdentificationScreen]: {
    /** The member's travel documents, just loaded. */
    documents: TravelDocument[];
  };
  [accountRoutes.AddTravelIdScreen]: { documents: TravelDocument[] };
}
