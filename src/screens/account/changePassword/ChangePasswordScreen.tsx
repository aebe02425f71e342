/*
 * Draws the form for changing the password, while `useChangePassword` holds the entries and the
 * modal state. The page lists the password rules and asks for the old password once and the new
 * one twice. The outcome appears in a dialog for success or error, and both dialogs hand their
 * button press back to the hook. The button sits among the fields here and is not passed to
 * `AccountPage`.
 */
import { Text, View } from 'react-native';

import {
  Button,
  HeadingText,
  InformativeDialog,
  LoadingPage,
  Modals,
  PasswordInput,
  useFields,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { AccountPage } from '../frame';
import { ChangePasswordModal } from './changePasswordModal';
import { getStyles } from './styles';
import { useChangePassword } from './useChangePassword';

/**
 * Each name completes a text key, so 'length' shows `changePassword.hind.length`, and the order
 * here is the order on the page. The list is for display and checks nothing: a new entry needs a
 * text, and the check has to be made elsewhere. `as const` keeps the exact names in the type of
 * the key.
 */
const RULES = ['length', 'maxLength', 'upperCase', 'oneNumeric'] as const;

export function ChangePasswordScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useChangePassword();
  // Gives each input its props by field name. The new password replaces `onChangeText` with the
  // hook's own handler, which works because that prop stands after the spread. Placed before it,
  // the general handler would win.
  const { text } = useFields(screen.passwords);
  return (
    <AccountPage
      title="changePassword.title"
      modals={
        <Modals
          modals={{
            // Has no button, so the traveller can't close it from here.
            [ChangePasswordModal.Loading]: () => (
              <LoadingPage title={localize('myAccount.loading')} />
            ),
            [ChangePasswordModal.Success]: () => (
              <InformativeDialog
                titleText={localize('changePassword.modal.success.title')}
                secondaryText={localize('changePassword.modal.success.message')}
                primaryButtonText={localize('changePassword.modal.success.ok')}
                onPrimaryButtonPress={screen.handleSuccessCTA}
              />
            ),
            // Separate from the `error` prop below, which `Modals` receives along with its own
            // close handler.
            [ChangePasswordModal.Error]: () => (
              <InformativeDialog
                titleText={localize('changePassword.modal.error.title')}
                secondaryText={localize('changePassword.modal.error.message')}
                primaryButtonText={localize('changePassword.modal.error.ok')}
                onPrimaryButtonPress={screen.handleErrorCTA}
              />
            ),
          }}
          currentModal={screen.currentModal}
          error={screen.error}
          onErrorClose={screen.onErrorClose}
        />
      }
    >
      <View>
        <HeadingText
          headingLevel="h2"
          title={localize('changePassword.heading')}
          style={styles.heading}
        />
        {RULES.map(rule => (
          <Text key={rule} style={styles.rule}>
            {localize(`changePassword.hind.${rule}`)}
          </Text>
        ))}
      </View>
      <PasswordInput
        placeholder={localize('changePassword.placeholder.oldPassword')}
        {...text('oldPassword')}
      />
      <PasswordInput
        isNew
        placeholder={localize('changePassword.placeholder.newPassword')}
        {...text('newPassword')}
        onChangeText={screen.onNewPasswordValueChange}
      />
      <PasswordInput
        isNew
        placeholder={localize('changePassword.placeholder.reenterPassword')}
        {...text('confirmPassword')}
      />
      <Button
        text={localize('changePassword.cta')}
        enabled={screen.isCtaEnabled}
        onPress={screen.onChangePassword}
      />
    </AccountPage>
  );
}
