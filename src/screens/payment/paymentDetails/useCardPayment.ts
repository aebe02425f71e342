import { useCallback, useEffect, useState } from 'react';

import { useWrite } from '@/components';
import { isSavedBooking, UnsavedChangesLost } from '@/hooks/bookings';
import { requireSameTerms } from '@/hooks/changeFlight';
import { returnToFirstStep, type Selectee } from '@/hooks/checkIn';
import { useError, useNewestCallback } from '@/hooks/common';
import { returnFromExtras } from '@/hooks/extras';
import { useHeldNotifications } from '@/hooks/notifications';
import {
  type CardToCharge,
  leavePaymentForBookingDetails,
  payByCard,
  type PaymentOutcome,
} from '@/hooks/payment';
import { PaymentFlowType, PaymentType } from '@/model/enumerations';
import { createError, getDefaultError } from '@/model/errors';
import type { Booking } from '@/model/records';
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

  async function charge(card?: CardToCharge) {
    if (!open) await requireSameTerms(booking);
    return payByCard({ flowType, booking, card, sent: open?.sent });
  }

  /** Answers whether the card was declined. Without one, this only asks what became of the last payment. */
  async function pay(card?: CardToCharge): Promise<boolean> {
    let isDeclined = false;
    await write(PaymentDetailsModal.Loading, async () => {
      setInsteadOfLeaving(noop);
      const result = await charge(card).finally(() => setInsteadOfLeaving());
      const { outcome } = result;
      // What was open may have been another card.
      isDeclined = outcome.kind === 'declined' && !open;
      setBooking(result.booking);
      setOpen(undefined);
      switch (outcome.kind) {
        case 'approved':
          return finish(outcome, result.booking);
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
          return card ? setError(NOT_CHARGED) : goBack();
        case 'outdated':
          return returnFromExtras({
            booking: result.booking,
            isSaved: true,
            isChangeFlightFlow: false,
          });
        case 'open':
          if (open) return tellDoubt(outcome);
          setOpen(outcome);
          return setError(getDefaultError());
      }
    });
    return isDeclined;
  }

  // The next retrieval would drop a payment that is not saved: whoever leaves tries once more first.
  const askAgain = useNewestCallback(() => void pay());
  useEffect(() => setInsteadOfLeaving(open && askAgain), [open, askAgain, setInsteadOfLeaving]);

  /** After a decline the changes are saved, and the page before this one is out of date. */
  const onBackPress = () =>
    declines > 0 && !open ? leavePaymentForBookingDetails(booking) : goBack();

  function onClosePress() {
    if (open) goBack();
    else if (isSavedBooking(booking)) leavePaymentForBookingDetails(booking);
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
