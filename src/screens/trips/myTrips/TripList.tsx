import type { Ref } from 'react';
import { RefreshControl, SectionList, View } from 'react-native';

import { InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { CardBoundary, MyTripsCard, type MyTripsCardData } from '@/widgets/trips';

import { getStyles } from './styles';
import type { useMyTripsScreen } from './useMyTripsScreen';

interface TripListProps {
  ref: Ref<SectionList<MyTripsCardData>>;
  screen: ReturnType<typeof useMyTripsScreen>;
  onScrollToIndexFailed: () => void;
}

/** The trips to come, below them those of the last days. */
export function TripList({ ref, screen, onScrollToIndexFailed }: TripListProps) {
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  const { futureTrips, pastTrips, isRefreshing, onRefresh } = screen;
  return (
    <SectionList
      ref={ref}
      contentContainerStyle={styles.list}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={onRefresh}
          tintColor={theme.colors.brand}
        />
      }
      sections={
        pastTrips.length > 0
          ? [{ data: futureTrips }, { data: pastTrips }]
          : [{ data: futureTrips }]
      }
      keyExtractor={({ trip }) => `${trip.booking.recordLocator}-${trip.journeyKey}`}
      renderSectionHeader={({ section }) =>
        section.data === pastTrips ? (
          <InfoMessageView
            type="General"
            body={localize('mytrips.pastTripsDisclaimer')}
            containerStyle={styles.item}
          />
        ) : null
      }
      renderItem={({ item }) => (
        <View style={styles.item}>
          <CardBoundary cardData={item} onRefresh={() => screen.onCardRefresh(item.trip)}>
            <MyTripsCard
              cardData={item}
              onPress={() => screen.navigateToBookingDetails(item.trip)}
              onRefresh={() => screen.onCardRefresh(item.trip)}
            />
          </CardBoundary>
        </View>
      )}
      stickySectionHeadersEnabled={false}
      initialNumToRender={4}
      onScrollToIndexFailed={onScrollToIndexFailed}
    />
  );
}
