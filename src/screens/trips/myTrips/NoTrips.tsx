import { RefreshControl, ScrollView, View } from 'react-native';

import { Button, EmptyState } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';
import type { useMyTripsScreen } from './useMyTripsScreen';

type NoTripsProps = Pick<
  ReturnType<typeof useMyTripsScreen>,
  'isAnonymousUser' | 'hasFailed' | 'signIn' | 'searchBooking' | 'isRefreshing' | 'onRefresh'
>;

/** Shown if there are no trips, or if they could not be loaded. */
export function NoTrips({ isAnonymousUser, hasFailed, signIn, ...screen }: NoTripsProps) {
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  const explanation = isAnonymousUser
    ? 'mytrips.signInOrContinueAsAGuest'
    : 'mytrips.searchBooking';
  const hasOtherButton = hasFailed || isAnonymousUser;
  return (
    <ScrollView
      contentContainerStyle={styles.noTrips}
      refreshControl={
        <RefreshControl
          refreshing={screen.isRefreshing}
          onRefresh={screen.onRefresh}
          tintColor={theme.colors.brand}
        />
      }
    >
      <EmptyState
        imageSource="mr_brevan_carrying_luggage"
        title={localize(hasFailed ? 'error.defaultTitle' : 'mytrips.noUpcomingTrips')}
        body={localize(hasFailed ? 'error.defaultMessage' : explanation)}
      />
      <View style={styles.noTripsButtons}>
        {hasFailed && (
          <Button
            variant="secondary"
            text={localize('myTripsCard.retry')}
            enabled={!screen.isRefreshing}
            onPress={screen.onRefresh}
          />
        )}
        {!hasFailed && isAnonymousUser && (
          <Button variant="secondary" text={localize('mytrips.signInCTA')} onPress={signIn} />
        )}
        <Button
          variant={hasOtherButton ? 'tertiary' : 'secondary'}
          text={localize('mytrips.searchBookingCTA')}
          onPress={screen.searchBooking}
        />
      </View>
    </ScrollView>
  );
}
