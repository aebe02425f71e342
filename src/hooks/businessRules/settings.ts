import type { BookingCheckinSettings, PaymentSettings } from '@/model/records';
import { checkInEndpoints, paymentEndpoints } from '@/services/reservations';

import { read, readOnce } from '../common/requests';
import { useAnswer } from '../common/useAnswer';

/** When check-in opens and closes, and who cannot use it. */
export const fetchBookingCheckinSettings = (): Promise<BookingCheckinSettings> =>
  readOnce(checkInEndpoints.getBookingCheckinSettings, undefined);

/** The settings are those that this component has loaded. */
export function useBookingCheckinSettings() {
  const [bookingCheckinSettings, fetchSettings] = useAnswer(fetchBookingCheckinSettings);
  return { bookingCheckinSettings, fetchBookingCheckinSettings: fetchSettings };
}

/** How often and how patiently to ask whether a payment went through. */
export const getPaymentSettings = (): Promise<PaymentSettings> =>
  read(paymentEndpoints.getPaymentSettings, undefined);
