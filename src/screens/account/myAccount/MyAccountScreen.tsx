/*
 * Lays out the account page: rows for account information, travel identification and address, then
 * a phone number, a sign-out button and a help link. State and handlers come from one hook, and
 * the component maps them to views. The rows for travel identification and address load data
 * before they open their screen, and the loading page covers that time. Dialogs, loading page and
 * error all go through the same `Modals` element.
 */
import { Text, View } from 'react-native';

import { Button, InfoMessageView, LoadingPage, Modals, PhoneDialer, PressArea } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { AccountPage } from '../frame';
import { SignOutDialogs } from '../signOut';
import { MyAccountPopupModal } from './myAccountPopupModal';
import { OptionRow } from './OptionRow';
import { getStyles } from './styles';
import { useMyAccountScreen } from './useMyAccountScreen';

/** Leads to all parts of the member's account, and lets the member sign out. */
export function MyAccountScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The address row shows `formattedAddress` and falls back to the `add` text when that is null or
  // undefined; an empty string would be shown as it is.
  const screen = useMyAccountScreen();
  useScreenLog(NavigationIdentifier.MyAccountScreen);
  return (
    <AccountPage
      title="myAccount.title"
      modals={
        <Modals
          modals={{
            // Modals are given as functions keyed by enum value, so an element is created when its
            // function is called. Cancelling sets the current modal back to null, which also makes
            // the hook return a fetch error that it held back during the sign-out.
            [MyAccountPopupModal.SignOut]: () => <SignOutDialogs onCancel={screen.dismissModal} />,
            // Gets no close handler: the code that runs the loading in the hook is responsible for
            // taking it away.
            [MyAccountPopupModal.Loading]: () => (
              <LoadingPage title={localize('myAccount.loading')} />
            ),
          }}
          currentModal={screen.currentModal}
          error={screen.error}
          onErrorClose={screen.onErrorClose}
        />
      }
    >
      <View style={styles.options}>
        <OptionRow
          title={localize('myAccount.accountInformation.title')}
          detail={localize('myAccount.accountInformation.detail')}
          onPress={screen.navigateToAccountInformation}
        />
        <OptionRow
          title={localize('myAccount.travelIdentification.title')}
          detail={localize('myAccount.travelIdentification.detail')}
          onPress={screen.navigateToTravelIdentification}
        />
        <OptionRow
          title={localize('myAccount.address.title')}
          detail={screen.formattedAddress ?? localize('myAccount.address.detail.add')}
          onPress={screen.navigateToAddressScreen}
          isLast
        />
      </View>
      <PhoneDialer
        label={localize('dialer.modal.callCentre')}
        phoneNumber={localize('dialer.modal.callCentreNumber')}
      />
      <Button
        variant="secondarylink"
        size="small"
        leftIcon="logout"
        text={localize('home.sideNavigation.signOut')}
        onPress={screen.openSignOut}
      />
      <InfoMessageView type="General">
        <PressArea
          role="link"
          label={localize('myAccount.assistance.accessibilityLabel')}
          onPress={screen.openQuiloraHelpURL}
        >
          <Text style={styles.text}>
            {localize('myAccount.assistance.first')}
            <Text style={styles.link}>{localize('myAccount.assistance.help')}</Text>
            {localize('myAccount.assistance.last')}
          </Text>
        </PressArea>
      </InfoMessageView>
    </AccountPage>
  );
}
