import { useState } from 'react';

import { useValidatedForm } from '@/components';
import { useSession } from '@/domain/account';
import { useLatestCallback } from '@/domain/common';
import { type EnteredAddress, getUserDefaultAddress } from '@/model/addresses';
import { roundToCents, toCurrencyVariant } from '@/model/amounts';
import { getBalanceDue } from '@/model/bookings';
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

/**
 * The form as it was when a field was invalid or the card was declined. After a decline, `billingAddress` is undefined, because
 * another address would not help.
 */
interface RefusedPayment {
  card: CardForm;
  billingAddress?: EnteredAddress;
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
    validateAll,
  } = useValidatedForm(() => EMPTY_CARD, findCardErrors);
  const address = useAddressForm(getUserDefaultAddress(user?.addresses));
  const billingAddress = address.form;
  const [refused, setRefused] = useState<RefusedPayment>();
  // If true, the button is disabled until the traveller changes something.
  const isRefused =
    refused?.card === card &&
    (refused.billingAddress === undefined || refused.billingAddress === billingAddress);

  /** Stores what is typed, and clears the errors of these fields. For a card without a CVV, also clears the CVV. */
  const typeCard = useLatestCallback((typed: Partial<CardForm>) =>
    type(hasCVV({ ...card, ...typed }) ? typed : { ...typed, cardCVV: '' }),
  );
  const checkCard = useLatestCallback((field: keyof CardForm) => check(field));

  const paymentType = getPaymentMethodCode(card.cardNumber);
  const fee = paymentFees.find(({ paymentMethodCode }) => paymentMethodCode === paymentType);
  const due = getBalanceDue(booking);
  const totalPrice = roundToCents(due + (fee?.feeAmount ?? 0));

  function onSubmit() {
    const areValid = [validateAll(), address.validateAll()];
    if (areValid.includes(false)) return setRefused({ card, billingAddress });
    const contact = { emailAddress: user?.email?.address, address: billingAddress };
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
