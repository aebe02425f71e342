import type { Booking } from '@/model/records';
import { unsavedPayment } from '@/platform/keychain';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { FormerBookingRefused, getFormerBooking, saveFormerBooking } from '@/services/reservations';
import { travellerTokens } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import { shareLoads } from '../common/loads';
import { findSentPayment, isCovered } from './sentPayment';

/** Before money moves: if the app is killed until the booking is saved, its next launch saves it. */
export async function noteUnsavedPayment({ recordLocator = '', payments }: Booking): Promise<void> {
  const token = await travellerTokens.get();
  const earlierPaymentKeys = payments.flatMap(({ paymentKey }) => paymentKey ?? []);
  await unsavedPayment.write({ recordLocator, token, earlierPaymentKeys }).catch(logFailure);
}

export const forgetUnsavedPayment = (): Promise<void> => unsavedPayment.clear().catch(logFailure);

/**
 * At each launch, and before money moves again: otherwise the booking would still owe what a card was charged for, or keep a
 * flight whose price was given back. Fails when the airline cannot be asked, or does not save it. Then whoever comes next tries
 * again, until the former token has timed out.
 */
export const saveInterruptedPayment = shareLoads(async () => {
  const unsaved = await unsavedPayment.read().catch(logFailure);
  if (!unsaved || travellerTokens.isStored(unsaved.token)) return;
  const { recordLocator, token, earlierPaymentKeys: earlierKeys } = unsaved;
  const booking = await getFormerBooking(token);
  if (
    booking?.recordLocator === recordLocator &&
    findSentPayment(booking, { earlierKeys }) &&
    isCovered(booking) // otherwise half a refund would lose its other half, and what was never paid would be owed
  ) {
    await saveFormerBooking(token);
    reduxStore.dispatch(tripsChanged());
  }
  await forgetUnsavedPayment();
});

/** Before money moves for a booking. It need not wait for another one that the airline does not save. */
export async function requireNoInterruptedPayment({ recordLocator }: Booking): Promise<void> {
  try {
    await saveInterruptedPayment();
  } catch (failure) {
    const unsaved = await unsavedPayment.read();
    const isSame = unsaved?.recordLocator === recordLocator;
    if (isSame || !(failure instanceof FormerBookingRefused)) throw failure;
    logFailure(failure);
  }
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('unsavedPayment', failure));
