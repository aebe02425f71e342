/*
 * Presents a fare's tag in two forms: as a view beside the fare name, and as plain text for the
 * label of the card. Both switch on the same `FareTag`, so a new tag with visible content needs a
 * case in each. The purchased and sold-out views take their words from the text form, which keeps
 * the two in step.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { localize } from '@/localization';
import { useTheme } from '@/theme';

import { FareTag } from './fareTag';
import { formatFare } from './formatFare';
import { getFareTagStyles } from './styles';

interface FareTagViewProps {
  fareTag: FareTag;
  price: number;
  currency: string;
}

/** Shows the price of a fare, or why it cannot be bought. The card around it has the label for screen readers. */
export function FareTagView(props: FareTagViewProps) {
  const theme = useTheme();
  const styles = getFareTagStyles(theme);
  switch (props.fareTag) {
    case FareTag.PriceTag:
      return (
        <View style={styles.mark}>
          <Text style={styles.price}>{formatFare(props.price)}</Text>
          <Text style={styles.currency}>{props.currency}</Text>
        </View>
      );
    case FareTag.PurchasedTag:
      return (
        <View style={[styles.mark, styles.purchased]}>
          <Icon name="checkmark_circle_filled" size={15} color={theme.colors.success} />
          <Text style={styles.purchasedText}>{getFareTagText(props)}</Text>
        </View>
      );
    case FareTag.SoldOutTag:
      return <Text style={[styles.mark, styles.soldOut]}>{getFareTagText(props)}</Text>;
    // `NoTag`, `RebookedTag` and `PurchasedAndOneFareTag` show nothing.
    default:
      return null;
  }
}

/**
 * Returns an empty string for tags that show nothing; `FareCard` filters it out of its label. The
 * price is rounded by `formatFare` here too, so the spoken and visible amounts agree.
 */
export function getFareTagText({ fareTag, price, currency }: FareTagViewProps): string {
  switch (fareTag) {
    case FareTag.PriceTag:
      return `${formatFare(price)} ${currency}`;
    case FareTag.PurchasedTag:
      return localize('fareCard.purchased.title');
    case FareTag.SoldOutTag:
      return localize('fareCard.soldOut.title');
    default:
      return '';
  }
}
