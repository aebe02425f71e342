/*
 * Draws the app's menu as a panel beside a backdrop, and a press on either the backdrop or the
 * close button goes back. The entries are of two kinds: a `MenuLink` carries a `BrowserLink`,
 * while a `MenuRow` calls an action from `useHomeSideNavigation`. That hook also holds the current
 * modal, which `HomeSideNavigationModals` shows from the same `menu` object. Whether the user is
 * signed in decides which account entries appear.
 */
import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeadingText, IconButton, ScreenStatusBar } from '@/components';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { getAppVersion } from '@/platform/appVersion';
import { goBack } from '@/state';
import { useTheme } from '@/theme';

import { HomeSideNavigationModals } from './HomeSideNavigationModals';
import { MenuLink, MenuRow, MenuSection } from './Menu';
import { getStyles } from './styles';
import { useHomeSideNavigation } from './useHomeSideNavigation';

/** The app's menu. It covers part of the page from which it was opened. */
export function HomeSideNavigationScreen() {
  // Needed here for texts that are passed on ready to show, such as the title and the version. The
  // sections, rows and links take text keys instead, so do not localize those first.
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The top inset pads the whole panel, which keeps the close button below the status bar. The
  // bottom inset is a margin under the version text, inside the scrolled content. The menu can
  // therefore run to the bottom edge, while its last line can still be scrolled clear of the
  // system's bar.
  const insets = useSafeAreaInsets();
  // The panel widens with the text size set on the device, so that the entries keep about the same
  // number of letters per line. At a scale of 1 it is 280 wide, at 1.25 it is 350.
  const { fontScale } = useWindowDimensions();
  // Called once and shared: the rows use its actions, and the modals at the end of the page get
  // the same object. A row can thus open a dialog that is drawn outside the scrolled menu.
  const menu = useHomeSideNavigation();
  // Sign-in and joining are offered to anonymous users, and signing out to members. The other
  // entries appear for both, so their actions must also work without an account.
  const { isAnonymousUser } = menu;
  // The backdrop comes before the panel, because later siblings are drawn on top and receive the
  // touches where they overlap. It is hidden from screen readers and left out of the keyboard
  // order, as the labelled close button offers them the same way back. Keep that button if the
  // backdrop changes, or these users lose the menu's own way to close it.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar mode="light" />
      <Pressable style={styles.backdrop} onPress={goBack} tabIndex={-1} aria-hidden />
      <View style={[styles.panel, { width: 280 * fontScale, paddingTop: insets.top }]}>
        <View style={styles.close}>
          <IconButton
            icon="close"
            label={localize('home.sideNavigation.closeAccessibilityLabel')}
            onPress={goBack}
          />
        </View>
        <ScrollView contentContainerStyle={styles.menu} showsVerticalScrollIndicator={false}>
          <HeadingText title={localize('home.sideNavigation.title')} style={styles.title} />

          <MenuSection>
            {isAnonymousUser && (
              <>
                <MenuRow
                  icon="profile"
                  text="home.sideNavigation.signIn"
                  onPress={menu.onSignInPress}
                />
                <MenuRow
                  icon="membership_card"
                  text="home.sideNavigation.joinQuilora"
                  accessibilityText="home.sideNavigation.joinQuiloraAccessibilityLabel"
                  onPress={menu.onJoinQuiloraPress}
                />
              </>
            )}
            <MenuRow
              icon="airplane_ticket"
              text="home.sideNavigation.bookAFlight"
              onPress={menu.onBookAFlightPress}
            />
          </MenuSection>

          <MenuSection title="home.sideNavigation.messageCentre">
            <MenuLink
              icon="alert"
              text="home.sideNavigation.travelAdvisories"
              link={BrowserLink.TravelAdvisories}
            />
            <MenuLink
              icon="clipboard_checkmark"
              text="home.sideNavigation.travelInformation"
              link={BrowserLink.TravelInformation}
            />
          </MenuSection>

          <MenuSection title="home.sideNavigation.needHelp">
            <MenuLink
              icon="exclamation_circle"
              text="home.sideNavigation.travelDisruptions"
              link={BrowserLink.TravelDisruptions}
            />
            <MenuLink
              icon="accessibility"
              text="home.sideNavigation.disabilityAssistance"
              link={BrowserLink.DisabilityAssistance}
            />
            <MenuLink icon="question_mark" text="home.sideNavigation.faq" link={BrowserLink.Faq} />
            <MenuRow
              icon="phone"
              text="home.sideNavigation.contactUs"
              onPress={menu.onHelpContactPress}
            />
          </MenuSection>

          <MenuSection title="home.sideNavigation.about">
            <MenuLink
              icon="alarm_clock"
              text="home.sideNavigation.checkInTimes"
              link={BrowserLink.CheckInTimes}
            />
            <MenuLink
              icon="tag"
              text="home.sideNavigation.optionalServices"
              link={BrowserLink.OptionalServices}
            />
            <MenuLink
              icon="clipboard"
              text="home.sideNavigation.travelTerms"
              link={BrowserLink.TravelTermsAndConditions}
            />
          </MenuSection>

          <MenuSection title="home.sideNavigation.other">
            <MenuLink
              icon="feedback"
              text="home.sideNavigation.appFeedback"
              link={BrowserLink.Feedback}
            />
            <MenuRow
              icon="settings"
              text="home.sideNavigation.settings"
              onPress={menu.onSettingsPress}
            />
            <MenuRow
              icon="mobile_terms"
              text="home.sideNavigation.appTerms"
              onPress={menu.onAppTermsPress}
            />
            {!isAnonymousUser && (
              <MenuRow
                icon="logout"
                text="home.sideNavigation.signOut"
                onPress={menu.onSignOutPress}
              />
            )}
          </MenuSection>

          <Text style={[styles.version, { marginBottom: insets.bottom }]}>
            {localize('home.sideNavigation.version', { version: getAppVersion() })}
          </Text>
        </ScrollView>
      </View>
      <HomeSideNavigationModals menu={menu} />
    </View>
  );
}
