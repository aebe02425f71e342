/*
 * Shows the member's default address and leads to the form that edits it. The list of addresses
 * comes in through the route parameters and passes through a refresh, then the default one is
 * picked from it and its codes are turned into names. The form gets the whole list, and after
 * saving it opens this screen again with the new list.
 */
import { fetchNavitaireUserAddresses } from '@/domain/account';
import { useScreenLog } from '@/domain/common';
import {
  getCountryName,
  getProvinceName,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
} from '@/model/addresses';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { AccountField, AccountPage, EditButton, useMembersOnly, useRefreshedList } from '../frame';

/**
 * One constant for both the parameters and the log, so that they name the same screen.
 */
const SCREEN = NavigationIdentifier.AccountAddressScreen;

/** The member's default address. */
export function AccountAddressScreen() {
  const params = useRouteParams(SCREEN);
  // Keep the full list, and not just the default address, because the form needs it in order to
  // save.
  const addresses = useRefreshedList(params.addresses, fetchNavitaireUserAddresses);
  useMembersOnly();
  useScreenLog(SCREEN);
  // There may be no default address. The optional chaining below then passes undefined to the
  // fields.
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
