/*
 * Draws a card for each fare and treats the cards as one radio group. The choice itself is kept by
 * the parent: a tap passes the fare up through onChoose, and it comes back as chosenFare.
 */
import { ScrollView, View } from 'react-native';

import { useLocalization } from '@/localization';
import type { AvailableFlight, ChangeFlightFare } from '@/model/records';
import { useTheme } from '@/theme';

import { FareCard } from '../FareCard';
import { getFareTag, getFareTypeOnOffer } from './faresOnOffer';
import { getStyles } from './styles';

interface FareChoiceProps {
  flight: AvailableFlight;
  fares: readonly ChangeFlightFare[];
  /**
   * Has to be the same object as in fares, because the cards compare by identity. An equal copy
   * would leave every card unselected.
   */
  chosenFare?: ChangeFlightFare;
  onChoose: (fare: ChangeFlightFare) => void;
}

/** A single fare fills the width. Several fares are shown side by side. */
export function FareChoice({ flight, fares, chosenFare, onChoose }: FareChoiceProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Also passed to the cards, so that card and container agree on the layout.
  const isSingleCard = fares.length === 1;
  const cards = fares.map((fare, index) => (
    <FareCard
      key={index}
      fareType={getFareTypeOnOffer(fare)}
      fareTag={getFareTag(fare, flight)}
      price={fare.totalAmount}
      currency={flight.currencyCode ?? ''}
      isSelected={fare === chosenFare}
      isSingleCard={isSingleCard}
      onSelect={() => onChoose(fare)}
    />
  ));
  // Kept apart so that both containers below get the same role and label, and the cards are
  // announced as one group in either layout.
  const group = { role: 'radiogroup', 'aria-label': localize('yourFare.title.select') } as const;
  return isSingleCard ? (
    <View {...group} style={styles.fares}>
      {cards}
    </View>
  ) : (
    <ScrollView
      {...group}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.fares}
    >
      {cards}
    </ScrollView>
  );
}
