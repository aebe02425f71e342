import { useCallback, useState } from 'react';

import { useRunWithLoading } from '@/components';
import {
  discardChanges,
  hasUnreportedTransfer,
  isSavedExceptBilling,
  UnsavedChangesLost,
} from '@/domain/bookings';
import { returnToFirstStep, type Selectee } from '@/domain/checkIn';
import { useError } from '@/domain/common';
import { returnFromExtras } from '@/domain/extras';
import { useHoldNotifications } from '@/domain/notifications';
import {
  type CardToCharge,
  leavePaymentForBookingDetails,
  leavePaymentForHome,
  payByCard,
  type PaymentOutcome,
} from '@/domain/payment';
import { PaymentFlowType, PaymentType } from '@/model/enumerations';
import { createError, getDefaultError } from '@/model/errors';
import type { Booking } from '@/model/records';
import {
  goBack,
  NavigationIdentifier,
  replaceScreen,
  type RouteParams,
  useRouteParams,
} from '@/state';

import { useLeaveGuard } from '../useLeaveGuard';
import { PaymentDetailsModal } from './paymentDetailsModal';

const SCREEN = NavigationIdentifier.PaymentDetailsScreen;

const MAX_DECLINES = 3;

const NOT_CHARGED = createError({
  title: 'paymentDetails.modal.error.title',
  message: 'paymentDetails.modal.error.body',
});

type Success = RouteParams[typeof NavigationIdentifier.PaymentSuccessScreen];

/** Charges a card, shows the outcome, and decides where the traveller goes from there. */
export function useCardPayment() {
  const { flowType, booking: opened } = useRouteParams(SCREEN);
  const [booking, setBooking] = useState(opened);
  const [currentModal, setModal] = useState<PaymentDetailsModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(SCREEN);
  const [declines, setDeclines] = useState(0);
  const [success, setSuccess] = useState<Success>();
  const [selectee, setSelectee] = useState<Selectee>();
  // If true, the next press first checks the outcome of the earlier payment, so that nothing is charged twice.
  const isTransferUnreported = hasUnreportedTransfer(booking);
  const { blockLeavingDuring, allowLeaving } = useLeaveGuard(booking, () => void pay());

  const isFormInUse =
    currentModal === null ||
    currentModal === PaymentDetailsModal.Close ||
    currentModal === PaymentDetailsModal.CVVInfo;
  useHoldNotifications(!isFormInUse || isTransferUnreported || !!error);

  const runWithLoading = useRunWithLoading(setModal, failure => {
    if (!(failure instanceof UnsavedChangesLost)) return onFetchError(failure);
    logFailure(failure);
    setBooking(failure.booking);
    setModal(PaymentDetailsModal.ChangesLost);
  });

  function finish(
    { checkIn, payment }: Extract<PaymentOutcome, { kind: 'approved' }>,
    paid: Booking,
  ): void {
    const approved = {
      flowType,
      booking: paid,
      paymentType: Object.values(PaymentType).find(type => type === payment.code),
      amount: payment.amount.amount,
    };
    setSuccess(approved);
    if (checkIn?.kind === 'selectee') {
      setSelectee(checkIn.selectee);
      setModal(PaymentDetailsModal.QuadSError);
    } else if (checkIn?.kind === 'refused') {
      setModal(PaymentDetailsModal.CheckInError);
    } else if (checkIn?.kind === 'seeAgent') {
      setModal(PaymentDetailsModal.SeeAgent);
    } else {
      replaceScreen(NavigationIdentifier.PaymentSuccessScreen, approved);
    }
  }

  /** Without a card, this only completes the last payment, and charges nothing. */
  function pay(card?: CardToCharge, onDeclined?: () => void) {
    return runWithLoading(PaymentDetailsModal.Loading, async () => {
      const hadUnreportedTransfer = hasUnreportedTransfer(booking);
      const result = await blockLeavingDuring(() => payByCard({ flowType, booking, card }));
      const { outcome } = result;
      setBooking(result.booking);
      switch (outcome.kind) {
        case 'approved':
          return finish(outcome, result.booking);
        case 'declined':
          // If an earlier payment was unreported, this may be its outcome. The form may contain another card by now, which can
          // still be charged.
          if (!hadUnreportedTransfer) onDeclined?.();
          setDeclines(declines + 1);
          return setModal(
            declines + 1 < MAX_DECLINES
              ? PaymentDetailsModal.DeclinedCC
              : PaymentDetailsModal.DeclinedFinal,
          );
        case 'pending':
          return setModal(PaymentDetailsModal.Pending);
        case 'unknown':
          return setModal(PaymentDetailsModal.Unknown);
        case 'unsent':
          return card ? setError(NOT_CHARGED) : goBack();
        case 'outdated':
          return setModal(PaymentDetailsModal.Outdated);
        case 'open':
          if (!hadUnreportedTransfer) return setError(getDefaultError());
          allowLeaving();
          return setModal(
            outcome.isListed ? PaymentDetailsModal.Pending : PaymentDetailsModal.Unknown,
          );
      }
    });
  }

  /** After a declined card, this opens the booking details, because the changes are saved and the previous page is outdated. */
  const onBackPress = () =>
    declines > 0 && !isTransferUnreported ? leavePaymentForBookingDetails(booking) : goBack();

  function onClosePress() {
    if (isTransferUnreported) goBack();
    else if (isSavedExceptBilling(booking)) leavePaymentForBookingDetails(booking);
    else setModal(PaymentDetailsModal.Close);
  }

  const onCVVInfoPress = useCallback(() => setModal(PaymentDetailsModal.CVVInfo), []);

  return {
    pay,
    currentModal,
    selectee,
    error,
    onErrorClose,

    onBackPress,
    onClosePress,
    onCVVInfoPress,
    closeModal: () => setModal(null),
    onClearCart() {
      leavePaymentForHome();
      void discardChanges(booking);
    },
    onDeclinedFinalClose: () =>
      leavePaymentForBookingDetails(booking, { isDeclinedPaymentLimitReached: true }),
    onChangesLostClose: () =>
      flowType === PaymentFlowType.CheckIn
        ? returnToFirstStep()
        : leavePaymentForBookingDetails(booking),
    onOutdatedClose: () =>
      runWithLoading(PaymentDetailsModal.Loading, () =>
        returnFromExtras({ booking, isSaved: true, isChangeFlightFlow: false }),
      ),
    onCheckInErrorClose: () =>
      success && replaceScreen(NavigationIdentifier.PaymentSuccessScreen, success),
  };
}
