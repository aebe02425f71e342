import { Text, View } from 'react-native';

import { CompactText, TextColumn } from '@/components';
import { localize, useLocalization } from '@/localization';
import { formatAmount, signOfAmount } from '@/model/amounts';
import { useTheme } from '@/theme';

import { getTotalStyles } from './styles';

export interface CartTotalProps {
  /** The title of the total. If the traveller gets money back, another title is shown. */
  totalTitle: string;
  /** Negative if the traveller gets money back. */
  totalPrice: number;
  currencyCode?: string;
  totalPoints?: number;
  /** The money is refunded to the card, and not as a travel credit. */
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
          {getFormattedPrice(totalPrice)}{' '}
          <CompactText style={styles.currency}>{currencyCode}</CompactText>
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

/** Without currency and sign: the bar shows the currency separately, and its title says whether the traveller gets money back. */
const getFormattedPrice = (amount: number) =>
  formatAmount({ amount, positive: true, setFixedDecimals: true });

/** For announcing the total to travellers whose screen reader is not at the bar. */
export const getCartTotalLabel = (total: CartTotalProps): string =>
  `${getCartSummaryTitle(total)} ${getFormattedPrice(total.totalPrice)}`;
