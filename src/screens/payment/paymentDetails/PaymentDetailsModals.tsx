import { ChangesLostDialog, InformativeDialog, LoadingPage, Modals } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { leavePaymentInDoubt } from '@/domain/payment';
import { useLocalization } from '@/localization';
import { ClearCartDialog, PaymentInDoubtDialog } from '@/widgets/cart';

import { PaymentDetailsModal } from './paymentDetailsModal';
import type { useCardPayment } from './useCardPayment';

export function PaymentDetailsModals({ payment }: { payment: ReturnType<typeof useCardPayment> }) {
  const { localize } = useLocalization();
  const { flightNumber = '', firstName = '', lastName = '' } = payment.selectee ?? {};

  const declinedDialog = (which: 'declinedCC' | 'declinedFinal', onClose: () => void) => (
    <InformativeDialog
      titleText={localize(`paymentDetails.modal.${which}.title`)}
      primaryButtonText={localize(`paymentDetails.modal.${which}.primaryCta`)}
      onPrimaryButtonPress={onClose}
      linkedText={[
        { text: localize(`paymentDetails.modal.${which}.body1`) },
        { text: localize(`paymentDetails.modal.${which}.body2`), action: dialCallCentre },
        { text: localize(`paymentDetails.modal.${which}.body3`) },
      ]}
    />
  );

  return (
    <Modals
      modals={{
        [PaymentDetailsModal.Loading]: () => (
          <LoadingPage title={localize('paymentDetails.loading')} />
        ),
        [PaymentDetailsModal.Close]: () => (
          <ClearCartDialog onCancel={payment.closeModal} onAccept={payment.onClearCart} />
        ),
        [PaymentDetailsModal.CVVInfo]: () => (
          <InformativeDialog
            titleText={localize('paymentDetails.modal.cardCVV.title')}
            secondaryText={localize('paymentDetails.modal.cardCVV.body')}
            primaryButtonText={localize('paymentDetails.modal.cardCVV.cta')}
            onPrimaryButtonPress={payment.closeModal}
          />
        ),
        [PaymentDetailsModal.DeclinedCC]: () => declinedDialog('declinedCC', payment.closeModal),
        [PaymentDetailsModal.DeclinedFinal]: () =>
          declinedDialog('declinedFinal', payment.onDeclinedFinalClose),
        [PaymentDetailsModal.Pending]: () => (
          <PaymentInDoubtDialog outcome="pending" onClose={leavePaymentInDoubt} />
        ),
        [PaymentDetailsModal.Unknown]: () => (
          <PaymentInDoubtDialog outcome="unknown" onClose={leavePaymentInDoubt} />
        ),
        [PaymentDetailsModal.QuadSError]: () => (
          <InformativeDialog
            titleText={localize('paymentDetails.modal.quadSError.title')}
            secondaryText={localize('paymentDetails.modal.quadSError.body', {
              flightNumber,
              firstName,
              lastName,
            })}
            primaryButtonText={localize('paymentDetails.modal.quadSError.primaryCta')}
            onPrimaryButtonPress={payment.onCheckInErrorClose}
          />
        ),
        [PaymentDetailsModal.CheckInError]: () => (
          <InformativeDialog
            titleText={localize('paymentDetails.modal.checkInError.title')}
            secondaryText={localize('paymentDetails.modal.checkInError.body')}
            primaryButtonText={localize('paymentDetails.modal.checkInError.primaryCta')}
            onPrimaryButtonPress={payment.onCheckInErrorClose}
          />
        ),
        [PaymentDetailsModal.SeeAgent]: () => (
          <InformativeDialog
            titleText={localize('customizeYourTrip.actionRequiredErrorModal.title')}
            secondaryText={localize('customizeYourTrip.actionRequiredErrorModal.body')}
            primaryButtonText={localize('customizeYourTrip.actionRequiredErrorModal.primaryCta')}
            onPrimaryButtonPress={payment.onCheckInErrorClose}
          />
        ),
        [PaymentDetailsModal.Outdated]: () => (
          <InformativeDialog
            titleText={localize('paymentDetails.modal.notCharged.title')}
            secondaryText={localize('paymentDetails.modal.notCharged.body')}
            primaryButtonText={localize('paymentDetails.modal.notCharged.cta')}
            onPrimaryButtonPress={payment.onOutdatedClose}
          />
        ),
        [PaymentDetailsModal.ChangesLost]: () => (
          <ChangesLostDialog onClose={payment.onChangesLostClose} />
        ),
      }}
      currentModal={payment.currentModal}
      error={payment.error}
      onErrorClose={payment.onErrorClose}
    />
  );
}
