import { ScrollView, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/theme';
import { CardBoundary, HomeFlightCard } from '@/widgets/trips';

import type { HomeTripCard } from './flightModel';
import { CARD_GAP, getStyles } from './styles';

const CARD_WIDTH = 312;

interface CardRowProps {
  cards: readonly HomeTripCard[];
  onCardRefresh: (card: HomeTripCard) => void;
  onManageBooking: (card: HomeTripCard) => void;
  onBoardingPassTap: (card: HomeTripCard) => void;
  onCheckIn: (card: HomeTripCard) => void;
  onViewFlightDetails: (card: HomeTripCard) => void;
}

/** A single card fills the width. Several cards are in a row that can be scrolled. */
export function CardRow({ cards, ...actions }: CardRowProps) {
  const styles = getStyles(useTheme());
  const window = useWindowDimensions();
  const isRow = cards.length > 1;
  const width = Math.min(CARD_WIDTH, window.width - 2 * styles.cards.paddingHorizontal);
  const views = cards.map(card => {
    const common = {
      cardData: card,
      cardWidth: isRow ? width : undefined,
      onRefresh: () => actions.onCardRefresh(card),
    };
    return (
      <CardBoundary key={`${card.trip.booking.recordLocator}-${card.trip.journeyKey}`} {...common}>
        <HomeFlightCard
          {...common}
          onManageBooking={() => actions.onManageBooking(card)}
          onBoardingPassTap={() => actions.onBoardingPassTap(card)}
          onCheckIn={() => actions.onCheckIn(card)}
          onSeeDetails={() => actions.onViewFlightDetails(card)}
        />
      </CardBoundary>
    );
  });
  if (!isRow) return <View style={styles.cards}>{views}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + CARD_GAP}
      decelerationRate="fast"
      contentContainerStyle={styles.cards}
    >
      {views}
    </ScrollView>
  );
}
