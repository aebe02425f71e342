import { ScrollView, View } from 'react-native';

import {
  Checkbox,
  HeaderSafeScrollView,
  InfoMessageView,
  InlineLink,
  useHeaderFocus,
} from '@/components';
import { openBrowser, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { toCurrencyVariant } from '@/model/amounts';
import { BrowserLink } from '@/model/limits';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { CartSummary } from '@/widgets/cart';

import { CategoryView } from './CategoryView';
import { PaymentReviewModals } from './PaymentReviewModals';
import { getStyles } from './styles';
import { TermsBox } from './TermsBox';
import { usePaymentReviewScreen } from './usePaymentReviewScreen';

/** Shows what the changes of a booking cost, or what is refunded, before the traveller confirms them. */
export function PaymentReviewScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = usePaymentReviewScreen();
  useScreenLog(NavigationIdentifier.PaymentReviewScreen);
  const header = useHeaderFocus();
  const { review } = screen;
  const currency = toCurrencyVariant(review.booking.currencyCode ?? '');
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ref={header}
        ScrollComponent={ScrollView}
        appBarProps={{
          iconVariant: 'BackClose',
          leftIcons: [{ onPress: screen.onBackPress }],
          rightIcons: [{ onPress: screen.onCloseButtonTap }],
        }}
        titleProps={{ title: localize('paymentReview.title') }}
        style={styles.content}
      >
        {review.hasCreditInfo && (
          <InfoMessageView
            type="General"
            continuous
            body={localize('paymentReview.credit.info.body')}
            containerStyle={styles.message}
          >
            <InlineLink style={styles.link} onPress={() => openBrowser(BrowserLink.PaymentOptions)}>
              {localize('paymentReview.credit.info.link')}
            </InlineLink>
          </InfoMessageView>
        )}
        {review.categories.map((category, place) => (
          <CategoryView
            key={category.title}
            category={category}
            currency={currency}
            hasDivider={place > 0}
            onFareTypeTap={screen.onFareTypeTap}
          />
        ))}
        {review.terms.length > 0 && (
          <View style={[styles.category, styles.divided]}>
            <TermsBox terms={review.terms} openTerms={screen.openTerms} />
            {review.isFlightChanged && (
              <View style={styles.agreement}>
                <Checkbox
                  label={localize('fareSummary.checkboxLabel')}
                  isChecked={screen.agreedToFareRules}
                  onChange={screen.setAgreedToFareRules}
                />
              </View>
            )}
          </View>
        )}
      </HeaderSafeScrollView>
      <CartSummary
        totalTitle={localize('summary.cart.total')}
        totalPrice={review.amountDue}
        currencyCode={currency}
        totalPoints={review.totalPoints}
        isCreditCardRefund={review.isRefundedToCards}
        buttonTitle={localize(review.buttonTitle)}
        isButtonEnabled={screen.canContinue}
        onButtonTap={screen.onReviewTap}
      />
      <PaymentReviewModals screen={screen} />
    </View>
  );
}
