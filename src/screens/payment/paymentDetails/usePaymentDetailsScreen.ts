import { useState } from 'react';

import { useCheckedForm } from '@/components';
import { useSession } from '@/hooks/account';
import { useNewestCallback } from '@/hooks/common';
import { type EnteredAddress, getUserDefaultAddress } from '@/model/addresses';
import { roundToCents, toCurrencyVariant } from '@/model/amounts';
import { getDue } from '@/model/questions';
import { getPaymentMethodCode } from '@/model/validation';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import {
  type CardForm,
  EMPTY_CARD,
  findCardErrors,
  hasCVV,
  isCardComplete,
  toCardFields,
} from './cardForm';
import { useCardPayment } from './useCardPayment';

/** The form at a press that found mistakes in it or, without the address, whose card was declined. */
interface Refused {
  card: CardForm;
  billTo?: EnteredAddress;
}

export function usePaymentDetailsScreen() {
  const { booking, paymentFees } = useRouteParams(NavigationIdentifier.PaymentDetailsScreen);
  const payment = useCardPayment();
  const { user } = useSession();
  const {
    form: card,
    errors,
    type,
    check,
    checkAll,
  } = useCheckedForm(() => EMPTY_CARD, findCardErrors);
  const address = useAddressForm(getUserDefaultAddress(user?.addresses));
  const billTo = address.form;
  const [refused, setRefused] = useState<Refused>();
  // Then the button waits for a change.
  const isRefused =
    refused?.card === card && (refused.billTo === undefined || refused.billTo === billTo);

  /** Keeps what is typed, and clears the errors of these fields. */
  const typeCard = useNewestCallback((typed: Partial<CardForm>) =>
    type(hasCVV({ ...card, ...typed }) ? typed : { ...typed, cardCVV: '' }),
  );
  const checkCard = useNewestCallback((field: keyof CardForm) => check(field));

  const paymentType = getPaymentMethodCode(card.cardNumber);
  const fee = paymentFees.find(({ paymentMethodCode }) => paymentMethodCode === paymentType);
  const due = getDue(booking);
  const totalPrice = roundToCents(due + (fee?.feeAmount ?? 0));

  function onSubmit() {
    const areValid = [checkAll(), address.checkAll()];
    if (areValid.includes(false)) return setRefused({ card, billTo });
    const contact = { emailAddress: user?.email?.address, address: billTo };
    const toCharge = { due, amount: totalPrice, fields: toCardFields(card), contact };
    void payment.pay(toCharge, () => setRefused({ card }));
  }

  return {
    payment,
    card,
    cardErrors: errors,
    isCVVVisible: hasCVV(card),
    typeCard,
    checkCard,
    address,
    totalPrice,
    summaryCartCurrency: toCurrencyVariant(booking.currencyCode ?? ''),
    submitButtonEnabled: isCardComplete(card) && !isRefused,
    onSubmit,
  };
}
