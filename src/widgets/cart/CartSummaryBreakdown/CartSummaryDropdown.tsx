import { useState } from 'react';
import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { getPriceTitleLocalizableId, getPriceTotalAmount } from '@/model/cart';
import type { Price } from '@/model/records';
import { arraySum } from '@/model/utilities';
import { useTheme } from '@/theme';

import { ChevronButton } from '../ChevronButton';
import { formatPrice, PriceLine } from '../PriceLine';
import { getStyles } from './styles';

interface CartSummaryDropdownProps {
  title: string;
  prices: readonly Price[];
}

/** A kind of charge or credit with its total. It expands to show the single prices. */
export function CartSummaryDropdown({ title, prices }: CartSummaryDropdownProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const [isOpen, setIsOpen] = useState(false);
  const getPriceTitle = ({ title: code, count }: Price) =>
    localize(getPriceTitleLocalizableId(code)) + (count > 1 ? ` x ${count}` : '');
  return (
    <View>
      <View style={styles.dropdown}>
        <PriceLine
          accessible
          title={title}
          price={formatPrice(arraySum(prices, getPriceTotalAmount))}
          textStyle={isOpen ? styles.strongText : styles.text}
          style={styles.dropdownLine}
        />
        <ChevronButton title={title} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </View>
      {isOpen &&
        prices.map(price => (
          <PriceLine
            key={price.title}
            accessible
            title={getPriceTitle(price)}
            price={formatPrice(getPriceTotalAmount(price))}
            textStyle={styles.text}
            style={styles.price}
          />
        ))}
    </View>
  );
}
