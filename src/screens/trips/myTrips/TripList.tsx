import type { Ref } from 'react';
import { RefreshControl, SectionList, View } from 'react-native';

import { InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';
import type { UserTrip } from '@/model/records';
import { useTheme } from '@/theme';
import { CardBoundary, MyTripsCard, type MyTripsCardData } from '@/widgets/trips';

import { getStyles } from './styles';

interface TripListProps {
  ref: Ref<SectionList<MyTripsCardData>>;
  futureTrips: readonly MyTripsCardData[];
  pastTrips: readonly MyTripsCardData[];
  isRefreshing: boolean;
  onRefresh: () => void;
  onCardPress: (trip: UserTrip) => void;
  onCardRefresh: (trip: UserTrip) => void;
  onScrollToIndexFailed: () => void;
}

/** Lists the future trips, and below them those of the last days. */
export function TripList({ ref, futureTrips, pastTrips, ...props }: TripListProps) {
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  return (
    <SectionList
      ref={ref}
      contentContainerStyle={styles.list}
      refreshControl={
        <RefreshControl
          refreshing={props.isRefreshing}
          onRefresh={props.onRefresh}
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
          <CardBoundary cardData={item} onRefresh={() => props.onCardRefresh(item.trip)}>
            <MyTripsCard
              cardData={item}
              onPress={() => props.onCardPress(item.trip)}
              onRefresh={() => props.onCardRefresh(item.trip)}
            />
          </CardBoundary>
        </View>
      )}
      stickySectionHeadersEnabled={false}
      initialNumToRender={4}
      onScrollToIndexFailed={props.onScrollToIndexFailed}
    />
  );
}
