import { Text, View } from 'react-native';

import { CompactText, TextColumn } from '@/components';
import { localize, useLocalization } from '@/localization';
import { formatAmount, signOfAmount } from '@/model/amounts';
import { useTheme } from '@/theme';

import { getTotalStyles } from './styles';

export interface CartTotalProps {
  /** Names the total, unless it comes back to the traveller. */
  totalTitle: string;
  /** Negative for what comes back. */
  totalPrice: number;
  currencyCode?: string;
  totalPoints?: number;
  /** What comes back goes to the card, not into a travel credit. */
  isCreditCardRefund?: boolean;
  showChangeFeeMessage?: boolean;
  isOnPaymentPage?: boolean;
}

export function CartTotal(props: CartTotalProps) {
  const { totalPrice, currencyCode, totalPoints, isOnPaymentPage = false } = props;
  const { localize } = useLocalization();
  const styles = getTotalStyles(useTheme(), isOnPaymentPage);
  return (
    <TextColumn accessible width={100} style={styles.total}>
      <Text style={styles.title}>{getCartSummaryTitle(props)}</Text>
      <View style={styles.amounts}>
        <CompactText style={[styles.amount, isCredit(totalPrice) && styles.credit]}>
          {getFormattedPrice(totalPrice)} <Text style={styles.currency}>{currencyCode}</Text>
        </CompactText>
        {totalPoints !== undefined && (
          <Text style={styles.points}>
            {formatAmount({ amount: totalPoints, positive: true })}{' '}
            {localize('summary.cart.points.label')}
          </Text>
        )}
        {props.showChangeFeeMessage && (
          <Text style={styles.changeFees}>{localize('selectedFlights.change.fees.included')}</Text>
        )}
      </View>
    </TextColumn>
  );
}

export function getCartSummaryTitle(total: CartTotalProps): string {
  if (!isCredit(total.totalPrice)) return total.totalTitle;
  return localize(
    total.isCreditCardRefund ? 'summary.cart.total.refund' : 'summary.cart.total.credits',
  );
}

const isCredit = (amount: number) => signOfAmount(amount) < 0;

/** The bar writes the currency itself, and its title tells the direction. */
const getFormattedPrice = (amount: number) =>
  formatAmount({ amount, positive: true, setFixedDecimals: true });

/** For whoever hears of the total before coming to the bar. */
export const getCartTotalLabel = (total: CartTotalProps): string =>
  `${getCartSummaryTitle(total)} ${getFormattedPrice(total.totalPrice)}`;
