import { Cache, CacheWriteMode } from '@/cache';
import { signOfAmount } from '@/model/amounts';
import type { Booking } from '@/model/records';
import { getFormerBooking, saveFormerBooking } from '@/services/reservations';
import { travellerTokens } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import { storeIfPossible } from '../common/loads';
import { findSentPayment, getDue } from './sentPayment';

/** Before money moves: if the app is killed until the booking is saved, its next launch saves it. */
export async function noteUnsavedPayment({ recordLocator = '', payments }: Booking): Promise<void> {
  const token = await travellerTokens.get();
  const earlierPayments = payments.map(({ paymentKey }) => ({ paymentKey }));
  const note = { recordLocator, token, earlierPayments };
  await storeIfPossible(
    Cache.write(transaction => {
      transaction.deleteAll('CacheUnsavedPayment');
      transaction.create('CacheUnsavedPayment', note, CacheWriteMode.STRICT);
    }),
  );
}

export const forgetUnsavedPayment = (): Promise<boolean> =>
  storeIfPossible(Cache.write(transaction => transaction.deleteAll('CacheUnsavedPayment')));

/**
 * At each launch: otherwise the booking would still owe what a card was charged for, or keep a flight whose price was given
 * back. Fails when the airline cannot be asked. Then the next launch tries again, until the former token has timed out.
 */
export async function saveInterruptedPayment(): Promise<void> {
  const [unsaved] = await Cache.objects('CacheUnsavedPayment');
  if (!unsaved) return;
  const { recordLocator, token, earlierPayments } = unsaved;
  const earlierKeys = earlierPayments.map(({ paymentKey }) => paymentKey);
  const booking = await getFormerBooking(token);
  if (
    booking?.recordLocator === recordLocator &&
    findSentPayment(booking, { earlierKeys }) &&
    signOfAmount(getDue(booking)) >= 0 // saved after half a refund, it would lose the other half
  ) {
    await saveFormerBooking(token);
    reduxStore.dispatch(tripsChanged());
  }
  await forgetUnsavedPayment();
}
