/*
 * Renders the Quilora page in a scroll view with a fixed header: name, point balance and
 * membership card at the top, then benefits, qualifying spend, a link to the website and a footer.
 * Data, modal state and handlers come from one hook, while the view decides which parts to show:
 * name, spend card and membership year are left out when their values are missing. The same hook
 * result is handed to `QuiloraModals`, so buttons on the page and the dialogs work on shared
 * state. A toast is shown as long as the hook's copying flag is set.
 */
import { ScrollView, Text, View } from 'react-native';

import { Icon, Picture } from '@/assets';
import {
  Button,
  HeaderSafeScrollView,
  HeadingText,
  IconButton,
  InfoMessageView,
  PressArea,
  ShadowView,
  Toast,
  usePageTitle,
} from '@/components';
import { usePageFocusAccessibility, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { settings } from '@/platform/settings';
import { NavigationIdentifier, openScreen } from '@/state';
import { Shadows, useTheme } from '@/theme';
import { MembershipCard } from '@/widgets/member';

import { QualifyingSpendCard } from './QualifyingSpendCard';
import { QuiloraModals } from './QuiloraModals';
import { getStyles } from './styles';
import { useQuiloraScreen } from './useQuiloraScreen';

/** Shows the member's points, tier and benefits. */
export function QuiloraScreen() {
  const { localize } = useLocalization();
  // `fullName` and `memberSince` are turned into booleans with `!!` before they decide on
  // rendering, because they may be empty strings, and React Native doesn't allow a bare string
  // outside a `Text`. `spend` needs no such conversion, as it is either an object or missing.
  const screen = useQuiloraScreen();
  // The tier is passed along with the theme, so the styles can depend on it. The header's
  // background colour is used twice, for the header view and for the fixed bar above it, so that
  // the two look like one surface while scrolling.
  const styles = getStyles(useTheme(), screen.programLevel);
  // The scroll view's own title is a single space with an accessibility text: nothing is visible
  // there, but screen readers still get a heading. The page title set here reuses the caption of
  // the bottom navigation.
  usePageTitle(localize('bottomNavigation.quilora'));
  useScreenLog(NavigationIdentifier.QuiloraScreen);
  // Uses the identifier of the tab, not the `QuiloraScreen` that is logged above; the two are
  // separate values and can't be swapped. The returned ref has to be attached to the scroll view
  // below for the focus handling to have a target.
  const heading = usePageFocusAccessibility(NavigationIdentifier.QuiloraTabScreen);
  // The point balance is grouped as one accessible heading with a spoken label, because picture,
  // number and unit would otherwise be read out separately. The info button stays outside that
  // group, since a control inside an accessible element can't be reached on its own by a screen
  // reader. Toast and dialogs are siblings of the scroll view, so they don't move with its
  // content.
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ref={heading}
        ScrollComponent={ScrollView}
        fixedHeaderBackgroundColor={styles.header.backgroundColor}
        mode="light"
        appBarProps={{
          iconVariant: 'NotificationsOnly',
          showNotificationsBadge: screen.hasUnreadNotifications,
          rightIcons: [
            {},
            {
              icon: 'profile',
              localizableAccessibilityLabelKey: 'appBar.actions.account',
              // The arrow function keeps anything passed by the press handler from reaching
              // `openScreen` as screen parameters.
              onPress: () => openScreen(NavigationIdentifier.MyAccountScreen),
            },
          ],
          ignoreStatusBarStyle: true,
        }}
        titleProps={{
          title: ' ',
          accessibilityText: localize('quilora.title.AccessibilityLabel'),
        }}
      >
        <View style={styles.header}>
          {!!screen.fullName && <HeadingText title={screen.fullName} style={styles.name} />}
          <View style={styles.pointsRow}>
            <View
              accessible
              role="heading"
              aria-label={localize('quilora.points.accessibility.label', {
                points: screen.quiloraPoints,
              })}
              style={styles.points}
            >
              <Picture name="quilora_points" />
              <Text style={styles.pointBalance}>{screen.quiloraPoints}</Text>
              <Text style={styles.pointsUnit}>{localize('quilora.points')}</Text>
            </View>
            <IconButton
              icon="info"
              size={20}
              label={localize('quilora.points.icon.accessibility.label')}
              onPress={screen.showPointsModal}
              hitSlop={12}
            />
          </View>
          <MembershipCard
            programLevel={screen.programLevel}
            quiloraNumber={screen.quiloraNumber}
            onBadgePress={screen.showWayfarerModal}
            onQuiloraNumberPress={screen.onCopyToClipboard}
          />
        </View>
        <View style={styles.content}>
          <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
            <PressArea
              label={`${localize('quilora.benefits.title')}, ${localize('quilora.benefits.description')}`}
              onPress={screen.openQuiloraBenefitsURL}
              style={styles.benefits}
            >
              <View style={styles.benefitsTexts}>
                <Text style={styles.cardTitle}>{localize('quilora.benefits.title')}</Text>
                <Text style={styles.text}>{localize('quilora.benefits.description')}</Text>
              </View>
              <Icon name="chevron_small_right" size={16} />
            </PressArea>
          </ShadowView>
          {screen.spend && (
            <QualifyingSpendCard
              spend={screen.spend}
              onInfoPress={screen.showQualifyingSpendModal}
            />
          )}
          <InfoMessageView type="General">
            <PressArea
              role="link"
              label={localize('quilora.information.message.accessibilityLabel')}
              onPress={screen.openFlybrevanURL}
            >
              <Text style={styles.text}>
                {localize('quilora.information.message.first')}
                <Text style={styles.link}>{settings.hosts.airline}</Text>
                {localize('quilora.information.message.last')}
              </Text>
            </PressArea>
          </InfoMessageView>
          <View style={styles.footer}>
            <Button
              variant="link"
              size="small"
              underlined
              text={localize('quilora.aboutQuilora.footer.hyperlink')}
              accessibilityText={localize(
                'quilora.aboutQuilora.footer.hyperlinkAccessibilityLabel',
                { url: localize('address.quilora.aboutAccessibilityUrl') },
              )}
              onPress={screen.openAboutURL}
            />
            {!!screen.memberSince && (
              <Text
                aria-label={localize('quilora.memberOfBrevanSince.footer.textAccessibilityLabel', {
                  year: screen.memberSince,
                })}
                style={[styles.text, styles.footerText]}
              >
                {localize('quilora.memberOfBrevanSince.footer.text', { year: screen.memberSince })}
              </Text>
            )}
          </View>
        </View>
      </HeaderSafeScrollView>
      {screen.copyingToClipboard && (
        <Toast
          message={localize('toast.copiedToClipboardText')}
          accessibilityAnnouncementMessage={localize(
            'membershipCard.copyToClipboardButtonAccessibilityLabel.onAction',
          )}
          onClose={screen.onSharedToClipboard}
        />
      )}
      <QuiloraModals screen={screen} />
    </View>
  );
}
