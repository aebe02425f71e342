import { View } from 'react-native';

import { AppBar, InformativeDialog, Modals, Title, Toast } from '@/components';
import { usePageFocusAccessibility, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';
import { MyTripsLoadingCardView } from '@/widgets/trips';

import { MyTripsModal } from './myTripsModal';
import { NoTrips } from './NoTrips';
import { SearchFooter } from './SearchFooter';
import { getStyles } from './styles';
import { TripList } from './TripList';
import { useMyTripsScreen } from './useMyTripsScreen';
import { useScrollToItem } from './useScrollToItem';

export function MyTripsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { list, scrollToItem, onScrollToIndexFailed } = useScrollToItem();
  const params = useRouteParams(NavigationIdentifier.MyTripsScreen);
  const screen = useMyTripsScreen({ ...params, scrollToItem });

  useScreenLog(NavigationIdentifier.MyTripsScreen);
  const heading = usePageFocusAccessibility(NavigationIdentifier.MyTripsTabScreen);

  const hasCards = screen.futureTrips.length + screen.pastTrips.length > 0;
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant="NotificationsOnly"
        sizeVariant="Large"
        showNotificationsBadge={screen.hasUnreadNotifications}
      >
        <Title ref={heading} variant="Large" title={localize('mytrips.title')} />
      </AppBar>
      <View style={styles.page}>
        {hasCards && (
          <TripList
            ref={list}
            futureTrips={screen.futureTrips}
            pastTrips={screen.pastTrips}
            isRefreshing={screen.isRefreshing}
            onRefresh={screen.onRefresh}
            onCardPress={screen.navigateToBookingDetails}
            onCardRefresh={screen.onCardRefresh}
            onScrollToIndexFailed={onScrollToIndexFailed}
          />
        )}
        {!hasCards && screen.isLoading && (
          <View
            accessible
            role="progressbar"
            aria-label={localize('home.flightCard.loading')}
            style={styles.loading}
          >
            <MyTripsLoadingCardView />
          </View>
        )}
        {!hasCards && !screen.isLoading && <NoTrips {...screen} />}
        {screen.addingBooking && (
          <Toast
            message={localize('mytrips.bookingAdded')}
            accessibilityAnnouncementMessage={localize('mytrips.bookingAdded')}
            onClose={screen.afterBookingAdded}
          />
        )}
      </View>
      {hasCards && <SearchFooter onPress={screen.searchBooking} />}
      <Modals
        modals={{
          [MyTripsModal.ReturnFlightAdded]: () => (
            <InformativeDialog
              titleText={localize('myTrips.retrieveBooking.modal.returnFlightAddedTitle')}
              secondaryText={localize('myTrips.retrieveBooking.modal.returnFlightAddedBodyText')}
              primaryButtonText={localize('myTrips.retrieveBooking.modal.ctaButton')}
              onPrimaryButtonPress={screen.onReturnFlightModalCtaPress}
            />
          ),
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={screen.onErrorClose}
      />
    </View>
  );
}
