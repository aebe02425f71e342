import { ScrollView } from 'react-native';

import {
  AppBottomSheet,
  ChangesLostDialog,
  LoadingPage,
  Markdown,
  Modals,
  StaticLoading,
} from '@/components';
import { leavePaymentInDoubt } from '@/domain/payment';
import { type TextKey, useLocalization } from '@/localization';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { ClearCartDialog, PaymentInDoubtDialog } from '@/widgets/cart';
import { FareRulesBottomSheet, FareTypeBottomSheet } from '@/widgets/fares';
import { ChangeFlightCompleteLoading } from '@/widgets/trips';

import { PaymentReviewModal } from './paymentReviewModal';
import { getStyles } from './styles';
import type { usePaymentReviewScreen } from './usePaymentReviewScreen';

interface PaymentReviewModalsProps {
  screen: ReturnType<typeof usePaymentReviewScreen>;
}

export function PaymentReviewModals({ screen }: PaymentReviewModalsProps) {
  const { localize } = useLocalization();
  const { review, fareSheetFlight, closeModal } = screen;
  const [departingFlightRules, returnFlightRules] = screen.fareRules;
  return (
    <Modals
      modals={{
        [PaymentReviewModal.Loading]: () => (
          <LoadingPage title={localize('paymentDetails.modal.loading')} />
        ),
        [PaymentReviewModal.Close]: () => (
          <ClearCartDialog onCancel={closeModal} onAccept={screen.onClearCart} />
        ),
        [PaymentReviewModal.Pending]: () => (
          <PaymentInDoubtDialog outcome="pending" onClose={leavePaymentInDoubt} />
        ),
        [PaymentReviewModal.Unknown]: () => (
          <PaymentInDoubtDialog outcome="unknown" onClose={leavePaymentInDoubt} />
        ),
        [PaymentReviewModal.ChangesLost]: () => (
          <ChangesLostDialog onClose={screen.onChangesLostClose} />
        ),
        [PaymentReviewModal.FareRules]: () =>
          departingFlightRules && (
            <FareRulesBottomSheet
              departingFlightRules={departingFlightRules}
              returnFlightRules={returnFlightRules}
              onDismiss={closeModal}
            />
          ),
        [PaymentReviewModal.CancellationTerms]: () => (
          <TermsSheet
            title="cancellationTermsBottomSheet.title"
            content={
              review.isBrevanPass
                ? 'cancellationTermsBottomSheet.brevanPass.content'
                : 'cancellationTermsBottomSheet.staffTravel.content'
            }
            onDismiss={closeModal}
          />
        ),
        [PaymentReviewModal.TravelCreditInfo]: () => (
          <TermsSheet
            title="travelCreditInformation.title"
            content="travelCreditInformation.content"
            onDismiss={closeModal}
          />
        ),
        [PaymentReviewModal.FareType]: () => (
          <FareTypeBottomSheet
            selectedFareType={fareSheetFlight?.fareType}
            mixedFareTabs={fareSheetFlight?.fareTypeTabs}
            isLegacyBooking={fareSheetFlight?.isLegacyBooking}
            onDismiss={closeModal}
          />
        ),
        [PaymentReviewModal.ChangeFlightInterstitial]: () => <ChangeFlightCompleteLoading />,
        [PaymentReviewModal.CancelFlightInterstitial]: () => (
          <StaticLoading
            title={localize('paymentReview.cancelInterstitial.title')}
            subtitle={localize('paymentReview.interstitial.homepage.subTitle')}
            animateSubtitle
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}

interface TermsSheetProps {
  title: TextKey;
  /** The key of a text in Markdown. */
  content: TextKey;
  onDismiss: () => void;
}

function TermsSheet({ title, content, onDismiss }: TermsSheetProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <AppBottomSheet title={localize(title)} onDismiss={onDismiss}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.sheet}>
        <Markdown onLinkFailure={logFailure}>{localize(content)}</Markdown>
      </ScrollView>
    </AppBottomSheet>
  );
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.PaymentReviewScreen, failure));
