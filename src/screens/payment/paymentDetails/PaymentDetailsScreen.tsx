import { View } from 'react-native';

import {
  FormScrollView,
  HeaderSafeScrollView,
  KeyboardAvoidingContainer,
  useHeaderFocus,
} from '@/components';
import { useKeyboardVisible, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { CartSummary } from '@/widgets/cart';

import { BillingAddress } from './BillingAddress';
import { CardSection } from './CardSection';
import { PaymentDetailsModals } from './PaymentDetailsModals';
import { getStyles } from './styles';
import { usePaymentDetailsScreen } from './usePaymentDetailsScreen';

/** Pays what is due on the session's booking by card. */
export function PaymentDetailsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = usePaymentDetailsScreen();
  const { payment } = screen;
  const isKeyboardVisible = useKeyboardVisible();
  useScreenLog(NavigationIdentifier.PaymentDetailsScreen);
  const header = useHeaderFocus({ afterMs: 1200 });
  return (
    <KeyboardAvoidingContainer>
      <HeaderSafeScrollView
        ref={header}
        ScrollComponent={FormScrollView}
        scrollComponentProps={{ style: styles.page }}
        appBarProps={{
          iconVariant: 'BackClose',
          leftIcons: [{ onPress: payment.onBackPress }],
          rightIcons: [{ onPress: payment.onClosePress }],
        }}
        titleProps={{ title: localize('paymentDetails.title') }}
      >
        <CardSection
          card={screen.card}
          errors={screen.cardErrors}
          isCVVVisible={screen.isCVVVisible}
          onType={screen.typeCard}
          onLeave={screen.checkCard}
          onCVVInfoPress={payment.onCVVInfoPress}
        />
        <View style={styles.divider} />
        <BillingAddress address={screen.address} />
      </HeaderSafeScrollView>
      {!isKeyboardVisible && (
        <CartSummary
          isOnPaymentPage
          totalTitle={localize('paymentDetails.summaryCart.title')}
          totalPrice={screen.totalPrice}
          currencyCode={screen.summaryCartCurrency}
          buttonTitle={localize('paymentDetails.summaryCart.cta')}
          isButtonEnabled={screen.submitButtonEnabled}
          onButtonTap={screen.onSubmit}
        />
      )}
      <PaymentDetailsModals payment={payment} />
    </KeyboardAvoidingContainer>
  );
}
