import { useCallback, useState } from 'react';

import { useWrite } from '@/components';
import { UnsavedChangesLost } from '@/hooks/bookings';
import { returnToFirstStep, type Selectee } from '@/hooks/checkIn';
import { useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import {
  type CardToCharge,
  leavePaymentForBookingDetails,
  payByCard,
  type PaymentOutcome,
} from '@/hooks/payment';
import { PaymentFlowType, type PaymentType } from '@/model/enumerations';
import { createError, getDefaultError } from '@/model/errors';
import { noop } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import {
  goBack,
  NavigationIdentifier,
  replaceScreen,
  type RouteParams,
  useRouteParams,
} from '@/state';

import { useInsteadOfLeaving } from '../useInsteadOfLeaving';
import { PaymentDetailsModal } from './paymentDetailsModal';

const SCREEN = NavigationIdentifier.PaymentDetailsScreen;

const MAX_DECLINES = 3;

const NOT_CHARGED = createError({
  title: 'paymentDetails.modal.error.title',
  message: 'paymentDetails.modal.error.body',
});

/** The card may have been charged: the next press asks, and the traveller cannot leave without hearing so. */
type OpenOutcome = Extract<PaymentOutcome, { kind: 'open' }>;

type Success = RouteParams[typeof NavigationIdentifier.PaymentSuccessScreen];

/** Charges a card, tells what became of it, and knows where the ways out of the screen lead by then. */
export function useCardPayment() {
  const { flowType, booking: opened } = useRouteParams(SCREEN);
  const [booking, setBooking] = useState(opened);
  const [currentModal, setModal] = useState<PaymentDetailsModal | null>(null);
  const { error, setError, onFetchError, onErrorClose } = useError();
  const [open, setOpen] = useState<OpenOutcome>();
  const [declines, setDeclines] = useState(0);
  const [success, setSuccess] = useState<Success>();
  const [selectee, setSelectee] = useState<Selectee>();
  const setInsteadOfLeaving = useInsteadOfLeaving();

  const isFormInUse =
    currentModal === null ||
    currentModal === PaymentDetailsModal.Close ||
    currentModal === PaymentDetailsModal.CVVInfo;
  useHeldNotifications(!isFormInUse || !!open || !!error);

  function tellDoubt({ isListed }: OpenOutcome) {
    setInsteadOfLeaving();
    setModal(isListed ? PaymentDetailsModal.Pending : PaymentDetailsModal.Unknown);
  }

  const write = useWrite(setModal, async failure => {
    logger.log(convertErrorToLoggerEvent(SCREEN, failure));
    if (failure instanceof UnsavedChangesLost) {
      setBooking(failure.booking);
      setModal(PaymentDetailsModal.ChangesLost);
    } else if (open) tellDoubt(open);
    else await onFetchError(failure);
  });

  /** Answers whether the card was declined. */
  async function pay(card: CardToCharge, paymentType: PaymentType | undefined): Promise<boolean> {
    let isDeclined = false;
    await write(PaymentDetailsModal.Loading, async () => {
      setInsteadOfLeaving(noop);
      const result = await payByCard({ flowType, booking, card, sent: open?.sent }).finally(() =>
        setInsteadOfLeaving(),
      );
      const { outcome } = result;
      isDeclined = outcome.kind === 'declined';
      setBooking(result.booking);
      setOpen(undefined);
      switch (outcome.kind) {
        case 'approved':
          return finish(outcome, {
            flowType,
            booking: result.booking,
            paymentType,
            amount: card.amount,
          });
        case 'declined':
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
        case 'refused':
          return setError(NOT_CHARGED);
        case 'open':
          if (open) return tellDoubt(outcome);
          setOpen(outcome);
          setInsteadOfLeaving(() => tellDoubt(outcome));
          return setError(getDefaultError());
      }
    });
    return isDeclined;
  }

  function finish(
    { checkIn }: Extract<PaymentOutcome, { kind: 'approved' }>,
    approved: Success,
  ): void {
    setSuccess(approved);
    if (checkIn?.kind === 'selectee') {
      setSelectee(checkIn.selectee);
      setModal(PaymentDetailsModal.QuadSError);
    } else if (checkIn?.kind === 'refused') {
      setModal(PaymentDetailsModal.CheckInError);
    } else {
      replaceScreen(NavigationIdentifier.PaymentSuccessScreen, approved);
    }
  }

  /** After a decline the changes are saved: none is left to lose, and the page before this one is out of date. */
  const isSaved = declines > 0;
  const onBackPress = () => (isSaved && !open ? leavePaymentForBookingDetails(booking) : goBack());

  const onCVVInfoPress = useCallback(() => setModal(PaymentDetailsModal.CVVInfo), []);

  return {
    pay,
    currentModal,
    selectee,
    error,
    onErrorClose,

    onBackPress,
    onClosePress: () => (isSaved || open ? onBackPress() : setModal(PaymentDetailsModal.Close)),
    onCVVInfoPress,
    closeModal: () => setModal(null),
    onDeclinedFinalClose: () =>
      leavePaymentForBookingDetails(booking, { isDeclinedPaymentLimitReached: true }),
    onChangesLostClose: () =>
      flowType === PaymentFlowType.CheckIn
        ? returnToFirstStep()
        : leavePaymentForBookingDetails(booking),
    onCheckInErrorClose: () =>
      success && replaceScreen(NavigationIdentifier.PaymentSuccessScreen, success),
  };
}
