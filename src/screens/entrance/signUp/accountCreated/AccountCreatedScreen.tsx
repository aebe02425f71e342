/*
 * Shows the result of a finished sign-up: a spinning card, a greeting, the member number and the
 * email address. It has no state of its own and reads what it shows from the route parameters. The
 * back key and the continue button both call `returnToTabs`, and the link below opens a web page
 * about the program.
 */
import { ScrollView, Text, View } from 'react-native';

import { SpinningMembershipCard } from '@/assets';
import {
  AppBar,
  Button,
  HeadingText,
  Title,
  useBottomInsetStyle,
  useHeaderFocus,
  usePageTitle,
} from '@/components';
import { openBrowser, useScreenLog } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { accessibleAbbreviation } from '@/model/utilities';
import { NavigationIdentifier, returnToTabs, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/**
 * Used for both the parameters and the log, so the two cannot name different pages.
 */
const SCREEN = NavigationIdentifier.SignUpAccountCreatedScreen;

/** Welcomes a new member. Going back leads to the tabs, and not to the form that was already sent. */
export function AccountCreatedScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The scroll view takes this adjusted style and not `styles.content`, so that the last button is
  // not covered at the bottom of the device.
  const content = useBottomInsetStyle(styles.content);
  // Whoever opens this page must pass all three values, as nothing is loaded here.
  const { firstName, quiloraNumber, email } = useRouteParams(SCREEN);
  // Translated once and used for both the page title and the heading, which therefore always
  // agree.
  const title = localize('accountCreated.title', { firstName });
  usePageTitle(title);
  useScreenLog(SCREEN);
  useHoldNotifications();
  // Takes the logo, or null while the title is not mounted.
  const header = useHeaderFocus();

  // The number and the email address are each grouped with their label into one accessible
  // element, so a screen reader reads the pair together. The number goes through
  // `accessibleAbbreviation` for speech, while the visible text keeps it unchanged.
  return (
    <View style={styles.page}>
      <AppBar iconVariant="NoIcons" onBackKey={returnToTabs}>
        <Title ref={title => header(title?.logoRef ?? null)} variant="Logo" isLogoAccessible />
      </AppBar>
      <ScrollView contentContainerStyle={content}>
        <View style={styles.card}>
          <SpinningMembershipCard width={240} />
        </View>
        <HeadingText headingLevel="h2" title={title} style={styles.title} />
        <Text aria-label={localize('accountCreated.detail.accessibility')} style={styles.detail}>
          {localize('accountCreated.detail')}
        </Text>
        <View
          accessible
          aria-label={`${accessibleAbbreviation(quiloraNumber)}${localize('accountCreated.quiloraNumber.accessibility')}`}
        >
          <Text style={styles.label}>{localize('accountCreated.quiloraNumber')}</Text>
          <Text style={styles.value}>{quiloraNumber}</Text>
        </View>
        <View accessible aria-label={`${localize('accountCreated.email')} ${email}`}>
          <Text style={styles.label}>{localize('accountCreated.email')}</Text>
          <Text style={styles.value}>{email}</Text>
        </View>
        <Button
          variant="secondary"
          text={localize('accountCreated.continueCTA')}
          onPress={returnToTabs}
        />
        <Button
          variant="link"
          size="small"
          text={localize('accountCreated.learnMoreCTA')}
          accessibilityText={localize('accountCreated.learnMoreCTA.accessibility')}
          onPress={() => openBrowser(BrowserLink.QuiloraAccountCreatedAbout)}
          style={styles.learnMore}
        />
      </ScrollView>
    </View>
  );
}
