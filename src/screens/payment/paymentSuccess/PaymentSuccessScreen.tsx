import { ScrollView, View } from 'react-native';

import { Picture } from '@/assets';
import {
  AppBar,
  Button,
  HeadingText,
  LoadingPage,
  Modals,
  useBottomInsetStyle,
  useHeaderFocus,
  usePageTitle,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { AmountCurrencySymbol, formatAmount } from '@/model/amounts';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { CARD_NAMES, PaymentFact } from '@/widgets/cart';
import { ChangeFlightCompleteLoading } from '@/widgets/trips';

import { PaymentSuccessModal } from './paymentSuccessModal';
import { getStyles } from './styles';
import { usePaymentSuccess } from './usePaymentSuccess';

/** Confirms that a card was charged. */
export function PaymentSuccessScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const content = useBottomInsetStyle(styles.content);
  const screen = usePaymentSuccess();
  const { paymentType, amount, currencyCode, onContinue } = screen;
  useScreenLog(NavigationIdentifier.PaymentSuccessScreen);
  const header = useHeaderFocus();
  usePageTitle(localize('paymentSuccess.heading'));
  return (
    <View style={styles.page}>
      <AppBar iconVariant="NoIcons" onBackKey={onContinue} />
      <ScrollView contentContainerStyle={content}>
        <Picture name="mr_brevan_carrying_luggage" style={styles.mascot} />
        <HeadingText
          ref={header}
          headingLevel="h4"
          title={localize('paymentSuccess.heading')}
          style={styles.heading}
        />
        <View style={styles.facts}>
          <PaymentFact
            label="paymentSuccess.paymentType.label"
            value={paymentType && localize(CARD_NAMES[paymentType])}
          />
          <PaymentFact
            label="paymentSuccess.amount.label"
            value={formatAmount({
              amount,
              currencyVariant: currencyCode,
              currencySymbol: AmountCurrencySymbol.Dollar,
            })}
          />
          <PaymentFact
            label="paymentSuccess.status.label"
            value={localize('paymentSuccess.approved.label')}
            look="good"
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
