/*
 * Draws three tiles side by side, each with a label and, if known, the price of that bag. Prices
 * are matched to labels by their place in the list. The component is memoized, so a new count on
 * the screen does not redraw it as long as bags stays the same object.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import { AmountCurrencyVariant, formatAmount, signOfAmount } from '@/model/amounts';
import { getCheckedBagPrices } from '@/model/bags';
import type { JourneyBags } from '@/model/records';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/**
 * The order has to match that of getCheckedBagPrices, since the index links the two.
 */
const LABELS = [
  'checkedBaggage.pricing.first.label',
  'checkedBaggage.pricing.second.label',
  'checkedBaggage.pricing.third.label',
] as const;

/** The prices of a passenger's first, second and third checked bag. */
export const PriceStrip = memo(function PriceStrip({ bags }: { bags: JourneyBags }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const formatPrice = (amount: number) =>
    signOfAmount(amount) === 0
      ? localize('checkedBaggage.pricing.included.label')
      : formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
  const prices = getCheckedBagPrices(bags);
  return (
    <View style={styles.strip}>
      {LABELS.map((label, place) => {
        // Compared with undefined, because a price of 0 must still show, as the included label.
        // With prices [0, 30], the first tile says included, the second shows 30 as an amount, and
        // the third has just its label.
        const price = prices[place];
        return (
          <View key={label} accessible style={[styles.tile, place > 0 && styles.furtherTile]}>
            <CompactText style={styles.tileLabel}>{localize(label)}</CompactText>
            {price !== undefined && (
              <CompactText style={styles.price}>{formatPrice(price)}</CompactText>
            )}
          </View>
        );
      })}
    </View>
  );
});
