/*
 * Shows the sign-in form, with other ways to go on below it. The state and the actions come from
 * `useSignInScreen`, and this component adds the translations, the layout and the accessibility
 * focus. The route parameter `isAppLaunch` decides between two uses: at launch the page offers to
 * continue as a guest, and otherwise it links to more information about the program. The dialogs
 * are drawn beside the scroll view and share the same `screen` object.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';

import {
  AppBar,
  BaseTextInput,
  type BaseTextInputRef,
  Button,
  FormScrollView,
  HeadingText,
  KeyboardAvoidingContainer,
  PasswordInput,
  Title,
  useFields,
  useHeaderFocus,
  usePageTitle,
} from '@/components';
import { usePageFocusAccessibility, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { focusLater } from '@/platform/lastPress';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { SignInModals } from './SignInModals';
import { getStyles } from './styles';
import { useSignInScreen } from './useSignInScreen';

export function SignInScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { isAppLaunch } = useRouteParams(NavigationIdentifier.SignInScreen);
  // `isAppLaunch` also changes what the sign-in button does: at launch it signs in at once,
  // otherwise it asks for confirmation first.
  const screen = useSignInScreen(isAppLaunch);
  // `text('userName')` and `text('password')` give the props that tie an input to its form field,
  // so the names must match the keys of the form.
  const { text } = useFields(screen.credentials);

  usePageTitle(localize('signIn.title'));
  useScreenLog(NavigationIdentifier.SignInScreen);
  // Registered under the tab's identifier and not this page's own, because outside the app launch
  // the page is seen inside that tab.
  const tabFocus = usePageFocusAccessibility(NavigationIdentifier.QuiloraTabScreen);
  const header = useHeaderFocus();

  // Kept so that the focus can return to this field after a failed sign-in.
  const userNameField = useRef<BaseTextInputRef>(null);
  // Closes the dialog first and moves the focus afterwards. The field is handed over as a
  // function, so the ref is read when that function runs; `?.` covers the case that the page has
  // gone by then.
  const dismissErrorModal = () => {
    screen.dismissModal();
    // The screen reader first announces that the dialog was closed.
    focusLater(() => userNameField.current?.containerRef.current, 1000);
  };

  return (
    <KeyboardAvoidingContainer>
      <FormScrollView style={styles.screen} contentContainerStyle={styles.page}>
        <AppBar iconVariant="NoIcons">
          <Title
            ref={title => {
              // React calls a ref callback with null when the title is removed, and can call it
              // again after a render because the function is a new one. Null is therefore passed
              // on as a normal value.
              const logo = title?.logoRef ?? null;
              tabFocus(logo);
              if (isAppLaunch) header(logo); // otherwise, `tabFocus` focuses it when the tab is opened
            }}
            variant="Logo"
            isLogoAccessible
          />
        </AppBar>
        <View style={styles.form}>
          <HeadingText headingLevel="h2" title={localize('signIn.title')} style={styles.title} />
          <BaseTextInput
            ref={userNameField}
            placeholder={localize('signIn.email.label')}
            accessibilityLabel={localize('signIn.email.accessibilityLabel')}
            autoComplete="username"
            keyboardType="email-address"
            {...text('userName')}
          />
          <PasswordInput placeholder={localize('signIn.password.label')} {...text('password')} />
          <Button
            text={localize('signIn.signInCta')}
            enabled={screen.isSignInEnabled}
            onPress={screen.onSignIn}
          />
          <Button
            variant="link"
            text={localize('signIn.forgotPassword')}
            onPress={screen.openForgotPasswordURL}
            style={styles.forgotPassword}
          />
        </View>
        <View style={styles.otherWays}>
          <View accessible aria-label={localize('signIn.orAccessibilityLabel')} style={styles.or}>
            <View style={styles.line} />
            <Text style={styles.orText}>{localize('signIn.or')}</Text>
            <View style={styles.line} />
          </View>
          <Button
            variant="secondary"
            text={localize('signIn.joinQuilora')}
            accessibilityText={localize('signIn.joinQuiloraAccessibilityLabel')}
            accessibilityRole="link"
            onPress={screen.onJoinQuilora}
          />
          {isAppLaunch ? (
            <Button
              variant="tertiary"
              text={localize('signIn.guestCta')}
              onPress={screen.continueAsGuest}
            />
          ) : (
            <Button
              variant="link"
              size="small"
              text={localize('signIn.learnMoreAboutQuilora')}
              accessibilityText={localize('signIn.learnMoreAboutQuiloraAccessibilityLabel')}
              onPress={screen.openLearnMoreAboutQuiloraURL}
            />
          )}
        </View>
      </FormScrollView>
      <SignInModals screen={screen} dismissErrorModal={dismissErrorModal} />
    </KeyboardAvoidingContainer>
  );
}
