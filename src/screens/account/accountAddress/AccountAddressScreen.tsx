import { fetchNavitaireUserAddresses } from '@/hooks/account';
import { useScreenLog } from '@/hooks/common';
import {
  getCountryName,
  getProvinceName,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
} from '@/model/addresses';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { AccountField, AccountPage, EditButton, useMembersOnly, useNewestList } from '../frame';

const SCREEN = NavigationIdentifier.AccountAddressScreen;

/** The member's default address. */
export function AccountAddressScreen() {
  const given = useRouteParams(SCREEN);
  const addresses = useNewestList(given.addresses, fetchNavitaireUserAddresses);
  useMembersOnly();
  useScreenLog(SCREEN);
  const address = getUserDefaultAddress(addresses);
  const province = getProvinceName(address?.countryCode, address?.provinceState);
  return (
    <AccountPage title="account.address.title">
      <EditButton
        onPress={() => openScreen(NavigationIdentifier.MyAccountAddAddressScreen, { addresses })}
      />
      <AccountField label="account.address.lineOne" value={address?.lineOne} />
      <AccountField label="account.address.lineTwo" value={address?.lineTwo} />
      <AccountField label="account.address.city" value={address?.city} />
      <AccountField
        label="account.address.country"
        value={getCountryName(address?.countryCode, true)}
      />
      <AccountField label="account.address.province" value={province} />
      <AccountField
        label="account.address.postalCode"
        value={getUserAddressFormattedPostalCode(address)}
        isSpelled
      />
    </AccountPage>
  );
}
