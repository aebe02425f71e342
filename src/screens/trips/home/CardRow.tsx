import { ScrollView, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/theme';
import { CardBoundary, HomeFlightCard } from '@/widgets/trips';

import { CARD_GAP, getStyles } from './styles';
import type { useHomeScreen } from './useHomeScreen';

const CARD_WIDTH = 312;

/** A single card fills the width; several stand side by side. */
export function CardRow({ screen }: { screen: ReturnType<typeof useHomeScreen> }) {
  const styles = getStyles(useTheme());
  const window = useWindowDimensions();
  const isRow = screen.cards.length > 1;
  const width = Math.min(CARD_WIDTH, window.width - 2 * styles.cards.paddingHorizontal);
  const cards = screen.cards.map(card => {
    const common = {
      cardData: card,
      cardWidth: isRow ? width : undefined,
      onRefresh: () => screen.onCardRefresh(card),
    };
    return (
      <CardBoundary key={`${card.trip.booking.recordLocator}-${card.trip.journeyKey}`} {...common}>
        <HomeFlightCard
          {...common}
          onManageBooking={() => screen.onManageBooking(card)}
          onBoardingPassTap={() => screen.onBoardingPassTap(card)}
          onCheckIn={() => screen.onCheckIn(card)}
          onSeeDetails={() => screen.onViewFlightDetails(card)}
        />
      </CardBoundary>
    );
  });
  if (!isRow) return <View style={styles.cards}>{cards}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + CARD_GAP}
      decelerationRate="fast"
      contentContainerStyle={styles.cards}
    >
      {cards}
    </ScrollView>
  );
}
