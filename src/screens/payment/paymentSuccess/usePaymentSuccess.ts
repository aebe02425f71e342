import { useState } from 'react';

import { useWrite } from '@/components';
import { hasCheckedAnybodyIn, openAfterCheckIn } from '@/hooks/checkIn';
import { useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import {
  hasTripsToShow,
  leavePaymentForBookingDetails,
  leavePaymentForHome,
} from '@/hooks/payment';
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
  /** The boarding passes could not be opened: the booking has them too. */
  const [isPassOutOfReach, setIsPassOutOfReach] = useState(false);
  const write = useWrite(setModal, async failure => {
    setIsPassOutOfReach(true);
    await onFetchError(failure);
  });
  useHeldNotifications();

  const leave = async () =>
    (await hasTripsToShow(booking))
      ? leavePaymentForBookingDetails(booking)
      : leavePaymentForHome();

  function onContinue() {
    if (flowType === PaymentFlowType.CheckIn && hasCheckedAnybodyIn() && !isPassOutOfReach) {
      void write(PaymentSuccessModal.Loading, openAfterCheckIn);
    } else if (flowType === PaymentFlowType.ChangeFlight) {
      void write(PaymentSuccessModal.FlightChangeInterstitialLoading, async () => {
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
