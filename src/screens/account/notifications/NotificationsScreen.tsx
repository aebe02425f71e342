/*
 * Renders the notifications page from the state of one hook. If there are notifications, it shows
 * an unread section above a read one, and a bin icon in the app bar for clearing them all;
 * otherwise it shows a centred empty state without that icon. Pressing a card hands its
 * notification to the hook, which asks for it to be marked as read and opens its target behind a
 * loading page. Dialogs and errors go through the `Modals` element at the end.
 */
import { ScrollView, SectionList, View } from 'react-native';

import {
  AppBar,
  EmptyState,
  FlightUnavailableDialog,
  HeadingText,
  InformativeDialog,
  LoadingPage,
  Modals,
  Title,
  useBottomInsetStyle,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { NotificationCard } from '@/widgets/notifications';

import { NotificationsModal } from './notificationsModal';
import { getStyles } from './styles';
import { useNotificationsScreen } from './useNotificationsScreen';

/** Lists the airline's notifications that this phone has received. */
export function NotificationsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Both container styles are computed on every render although just one of them is used, because
  // hooks must not be called conditionally.
  const list = useBottomInsetStyle(styles.list);
  const empty = useBottomInsetStyle(styles.empty);
  const screen = useNotificationsScreen();
  // Decides both on the content and on the clear button, so the button doesn't appear above the
  // empty state. One notification is enough for both section headings to be rendered, even if the
  // other section has no items.
  const { hasNotifications, dismissModal } = screen;
  return (
    <View style={styles.page}>
      <AppBar
        iconVariant="BackClose"
        rightIcons={
          hasNotifications
            ? [
                {
                  icon: 'trash_full',
                  localizableAccessibilityLabelKey: 'notifications.clearAllButton.accessibility',
                  onPress: screen.onClearAllPress,
                },
              ]
            : null
        }
      >
        <Title title={localize('notifications.header')} centered />
      </AppBar>
      {hasNotifications ? (
        <SectionList
          sections={[
            { title: 'notifications.full.unread.title', data: screen.unreadNotifications } as const,
            { title: 'notifications.full.read.title', data: screen.readNotifications } as const,
          ]}
          keyExtractor={({ id }) => id}
          stickySectionHeadersEnabled={false}
          contentContainerStyle={list}
          renderSectionHeader={({ section }) => (
            <HeadingText headingLevel="h2" title={localize(section.title)} style={styles.heading} />
          )}
          renderItem={({ item }) => (
            <View style={styles.item}>
              <NotificationCard
                title={item.title}
                body={item.message}
                isRead={item.isRead}
                onPress={() => screen.onNotificationTap(item)}
              />
            </View>
          )}
        />
      ) : (
        <ScrollView contentContainerStyle={empty}>
          <View accessible>
            <EmptyState
              imageSource="mr_brevan_checking_flights_dark"
              title={localize('notifications.empty.header')}
              body={localize('notifications.empty.body')}
            />
          </View>
        </ScrollView>
      )}
      <Modals
        modals={{
          // Covers the page while the target of a pressed notification is being opened.
          [NotificationsModal.LoadingModal]: () => (
            <LoadingPage title={localize('myTrips.retrieveBooking.loadingSpinner.title')} />
          ),
          // The primary button cancels and the secondary one clears, so the order of the handlers
          // matters: swapping them would delete the list on the button labelled as cancel.
          [NotificationsModal.ClearAllConfirmation]: () => (
            <InformativeDialog
              titleText={localize('notifications.clearAllModal.title')}
              secondaryText={localize('notifications.clearAllModal.body')}
              primaryButtonText={localize('notifications.clearAllModal.cancelCTA')}
              onPrimaryButtonPress={dismissModal}
              secondaryButtonText={localize('notifications.clearAllModal.okCTA')}
              onSecondaryButtonPress={screen.onClearAllCTA}
              isHorizontalCTAs
            />
          ),
          // Reached in two ways: the pressed notification doesn't lead to a trip, or its trip
          // turned out to be unavailable while it was being opened.
          [NotificationsModal.FlightUnavailable]: () => (
            <FlightUnavailableDialog onClose={dismissModal} />
          ),
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={screen.onErrorClose}
      />
    </View>
  );
}
