import { Text, View } from 'react-native';

import { HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { toCurrencyVariant, toScreenReaderLabel } from '@/model/amounts';
import { getPriceDetailsTypeLocalizableId, getPriceTotalAmount } from '@/model/cart';
import type { PriceDetailsType } from '@/model/enumerations';
import type { ShoppingCart } from '@/model/records';
import { arraySum } from '@/model/utilities';
import { useTheme } from '@/theme';

import { formatPrice, PriceLine } from '../PriceLine';
import { type BreakdownSection, getBreakdownSections } from './breakdownSections';
import { CartSummaryDropdown } from './CartSummaryDropdown';
import { getStyles } from './styles';

interface CartSummaryBreakdownProps {
  title?: string;
  shoppingCart: ShoppingCart;
  /** The kinds of bags to show. */
  priceDetailsTypes: readonly PriceDetailsType[];
}

/** The charges and credits for bags, for the drawer of `CartSummary`. */
export function CartSummaryBreakdown(props: CartSummaryBreakdownProps) {
  const { title, shoppingCart, priceDetailsTypes } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const sections = getBreakdownSections(shoppingCart, priceDetailsTypes);
  return (
    <View style={styles.breakdown}>
      {!!title && <HeadingText headingLevel="h2" title={title} style={styles.title} />}
      {sections.length === 0 && (
        <Text style={styles.text}>{localize('summary.cart.bags.noBags')}</Text>
      )}
      {sections.map(section => (
        <Section key={section.title} {...section} currencyCode={shoppingCart.currencyCode} />
      ))}
    </View>
  );
}

interface SectionProps extends BreakdownSection {
  currencyCode?: string;
}

function Section({ title, priceDetails, currencyCode = '' }: SectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const heading = localize(title);
  const currency = toCurrencyVariant(currencyCode);
  const prices = priceDetails.flatMap(({ children }) => children);
  return (
    <View>
      <PriceLine
        accessible
        aria-label={`${heading} ${localize(toScreenReaderLabel(currency))}`}
        title={heading}
        price={currency}
        textStyle={styles.heading}
      />
      <View style={styles.divider} />
      {priceDetails.map(({ type, children }, index) => (
        <CartSummaryDropdown
          key={index}
          title={localize(getPriceDetailsTypeLocalizableId(type))}
          prices={children}
        />
      ))}
      <PriceLine
        accessible
        title={localize('summary.cart.subtotal')}
        price={formatPrice(arraySum(prices, getPriceTotalAmount))}
        textStyle={styles.strongText}
        style={styles.subtotal}
      />
    </View>
  );
}
