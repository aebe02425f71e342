import { RefreshControl, ScrollView, View } from 'react-native';

import { Button, EmptyState } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';
import type { useMyTripsScreen } from './useMyTripsScreen';

type NoTripsProps = Pick<
  ReturnType<typeof useMyTripsScreen>,
  'isAnonymousUser' | 'signIn' | 'searchBooking' | 'isRefreshing' | 'onRefresh'
>;

export function NoTrips({ isAnonymousUser, signIn, searchBooking, ...pull }: NoTripsProps) {
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  return (
    <ScrollView
      contentContainerStyle={styles.noTrips}
      refreshControl={
        <RefreshControl
          refreshing={pull.isRefreshing}
          onRefresh={pull.onRefresh}
          tintColor={theme.colors.brand}
        />
      }
    >
      <EmptyState
        imageSource="mr_brevan_carrying_luggage"
        title={localize('mytrips.noUpcomingTrips')}
        body={localize(
          isAnonymousUser ? 'mytrips.signInOrContinueAsAGuest' : 'mytrips.searchBooking',
        )}
      />
      <View style={styles.noTripsButtons}>
        {isAnonymousUser && (
          <Button variant="secondary" text={localize('mytrips.signInCTA')} onPress={signIn} />
        )}
        <Button
          variant={isAnonymousUser ? 'tertiary' : 'secondary'}
          text={localize('mytrips.searchBookingCTA')}
          onPress={searchBooking}
        />
      </View>
    </ScrollView>
  );
}
