/*
 * Draws the address form, while `useMyAccountAddAddress` holds its state and does the saving. The
 * save button is enabled once an entered field differs from the default address, or when an
 * earlier save is in doubt. Pressing it validates the fields first, and just a valid form shows
 * the loading page and is saved.
 */
import { LoadingPage, Modals } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { AddressFields } from '@/widgets/member';

import { AccountPage } from '../frame';
import { MyAccountAddAddressModal } from './myAccountAddAddressModal';
import { useMyAccountAddAddress } from './useMyAccountAddAddress';

/** Changes the member's default address, or adds a first one. */
export function MyAccountAddAddressScreen() {
  const { localize } = useLocalization();
  // The fields, the button and the modals must share this one result, since a second call of the
  // hook would have its own state.
  const screen = useMyAccountAddAddress();
  useScreenLog(NavigationIdentifier.MyAccountAddAddressScreen);
  return (
    <AccountPage
      title="editAddress.title"
      button={{
        text: localize('editAddress.save'),
        enabled: screen.isCtaEnabled,
        onPress: screen.onAddUpdateCtaPress,
      }}
      modals={
        <Modals
          modals={{
            [MyAccountAddAddressModal.Loading]: () => (
              <LoadingPage title={localize('myAccount.loading')} />
            ),
          }}
          currentModal={screen.currentModal}
          error={screen.error}
          onErrorClose={screen.onErrorClose}
        />
      }
    >
      <AddressFields address={screen.address} />
    </AccountPage>
  );
}
