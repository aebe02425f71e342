import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { isAnySelectedPassengerCheckedIn, openAfterCheckIn } from '@/domain/checkIn';
import { useError } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';
import {
  hasTripsToShow,
  leavePaymentForBookingDetails,
  leavePaymentForHome,
} from '@/domain/payment';
import { toCurrencyVariant } from '@/model/amounts';
import { PaymentFlowType } from '@/model/enumerations';
import { sleep } from '@/model/utilities';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { PaymentSuccessModal } from './paymentSuccessModal';

const SCREEN = NavigationIdentifier.PaymentSuccessScreen;

const READING_TIME_MS = 1000;

export function usePaymentSuccess() {
  const { flowType, booking, paymentType, amount } = useRouteParams(SCREEN);
  const [currentModal, setModal] = useState<PaymentSuccessModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  /** If the boarding passes could not be opened, the next press opens the booking details, which also lead to them. */
  const [hasPassFailed, setHasPassFailed] = useState(false);
  const runWithLoading = useRunWithLoading(setModal, async failure => {
    setHasPassFailed(true);
    await onFetchError(failure);
  });
  useHoldNotifications();

  const leave = async () =>
    (await hasTripsToShow(booking))
      ? leavePaymentForBookingDetails(booking)
      : leavePaymentForHome();

  function onContinue() {
    if (
      flowType === PaymentFlowType.CheckIn &&
      isAnySelectedPassengerCheckedIn() &&
      !hasPassFailed
    ) {
      void runWithLoading(PaymentSuccessModal.Loading, openAfterCheckIn);
    } else if (flowType === PaymentFlowType.ChangeFlight) {
      void runWithLoading(PaymentSuccessModal.FlightChangeInterstitialLoading, async () => {
        await sleep(READING_TIME_MS);
        await leave();
      });
    } else void leave();
  }

  return {
    paymentType,
    amount,
    currencyCode: toCurrencyVariant(booking.currencyCode ?? ''),
    onContinue,
    currentModal,
    error,
    onErrorClose,
  };
}
