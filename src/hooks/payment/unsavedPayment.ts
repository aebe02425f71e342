import { signOfAmount } from '@/model/amounts';
import type { Booking } from '@/model/records';
import { unsavedPayment } from '@/platform/keychain';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { getFormerBooking, saveFormerBooking } from '@/services/reservations';
import { travellerTokens } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import { findSentPayment, getDue } from './sentPayment';

/** Before money moves: if the app is killed until the booking is saved, its next launch saves it. */
export async function noteUnsavedPayment({ recordLocator = '', payments }: Booking): Promise<void> {
  const token = await travellerTokens.get();
  const earlierPaymentKeys = payments.flatMap(({ paymentKey }) => paymentKey ?? []);
  await unsavedPayment.write({ recordLocator, token, earlierPaymentKeys }).catch(logFailure);
}

export const forgetUnsavedPayment = (): Promise<void> => unsavedPayment.clear().catch(logFailure);

/**
 * At each launch: otherwise the booking would still owe what a card was charged for, or keep a flight whose price was given
 * back. Fails when the airline cannot be asked. Then the next launch tries again, until the former token has timed out.
 */
export async function saveInterruptedPayment(): Promise<void> {
  const unsaved = await unsavedPayment.read();
  if (!unsaved) return;
  const { recordLocator, token, earlierPaymentKeys: earlierKeys } = unsaved;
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

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('unsavedPayment', failure));
