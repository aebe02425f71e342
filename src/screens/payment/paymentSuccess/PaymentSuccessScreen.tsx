import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '@/assets';
import {
  AppBar,
  Button,
  HeadingText,
  LoadingPage,
  Modals,
  TextColumn,
  usePageTitle,
} from '@/components';
import { useScreenLog } from '@/hooks/common';
import { type TextKey, useLocalization } from '@/localization';
import { AmountCurrencySymbol, formatAmount } from '@/model/amounts';
import { PaymentType } from '@/model/enumerations';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { ChangeFlightCompleteLoading } from '@/widgets/trips';

import { PaymentSuccessModal } from './paymentSuccessModal';
import { getStyles } from './styles';
import { usePaymentSuccess } from './usePaymentSuccess';

const CARDS: Record<PaymentType, TextKey> = {
  [PaymentType.AMEX]: 'paymentSuccess.type.amex',
  [PaymentType.DISCOVER]: 'paymentSuccess.type.discover',
  [PaymentType.MASTERCARD]: 'paymentSuccess.type.mastercard',
  [PaymentType.UATP]: 'paymentSuccess.type.uatp',
  [PaymentType.VISA]: 'paymentSuccess.type.visa',
};

/** Confirms that a card was charged. */
export function PaymentSuccessScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const screen = usePaymentSuccess();
  const { paymentType, amount, currencyCode, onContinue } = screen;
  useScreenLog(NavigationIdentifier.PaymentSuccessScreen);
  usePageTitle(localize('paymentSuccess.heading'));
  return (
    <View style={styles.page}>
      <AppBar iconVariant="NoIcons" onBackKey={onContinue} />
      <ScrollView contentContainerStyle={[styles.content, { marginBottom: bottom }]}>
        <Picture name="mr_brevan_carrying_luggage" style={styles.mascot} />
        <HeadingText
          headingLevel="h4"
          title={localize('paymentSuccess.heading')}
          style={styles.heading}
        />
        <View style={styles.facts}>
          <Fact
            label="paymentSuccess.paymentType.label"
            value={paymentType && localize(CARDS[paymentType])}
          />
          <Fact
            label="paymentSuccess.amount.label"
            value={formatAmount({
              amount,
              currencyVariant: currencyCode,
              currencySymbol: AmountCurrencySymbol.Dollar,
            })}
          />
          <Fact
            label="paymentSuccess.status.label"
            value={localize('paymentSuccess.approved.label')}
            isGood
          />
        </View>
        <Button variant="secondary" text={localize('paymentSuccess.cta')} onPress={onContinue} />
      </ScrollView>
      <Modals
        modals={{
          [PaymentSuccessModal.Loading]: () => (
            <LoadingPage title={localize('paymentSuccess.loading.title')} />
          ),
          [PaymentSuccessModal.FlightChangeInterstitialLoading]: () => (
            <ChangeFlightCompleteLoading />
          ),
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={screen.onErrorClose}
      />
    </View>
  );
}

interface FactProps {
  label: TextKey;
  value?: string;
  isGood?: boolean;
}

function Fact({ label, value, isGood = false }: FactProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View accessible aria-label={[localize(label), value].join(' ')} style={styles.fact}>
      <Text style={styles.label}>{localize(label)}</Text>
      <TextColumn width={85} style={styles.valueColumn}>
        <Text style={[styles.value, isGood && styles.good]}>{value}</Text>
      </TextColumn>
    </View>
  );
}
