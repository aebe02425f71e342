import type { BookingCheckinSettings, PaymentSettings } from '@/model/records';
import { checkInEndpoints, paymentEndpoints } from '@/services/reservations';

import { loadBehind } from '../common/loads';
import { prepareClient, read, readOnce } from '../common/requests';
import { useAnswer } from '../common/useAnswer';

/** When check-in opens and closes, and who cannot use it. */
export const fetchBookingCheckinSettings = (): Promise<BookingCheckinSettings> =>
  readOnce(checkInEndpoints.getBookingCheckinSettings, undefined);

/** Call it while trips are still being found: what the airline lets travellers do is then known one answer sooner. */
export function prepareForTrips() {
  loadBehind(fetchBookingCheckinSettings());
  prepareClient('businessRulesByRecordLocatorIdentity');
}

/** The settings are those that this component has loaded. */
export function useBookingCheckinSettings() {
  const [bookingCheckinSettings, fetchSettings] = useAnswer(fetchBookingCheckinSettings);
  return { bookingCheckinSettings, fetchBookingCheckinSettings: fetchSettings };
}

/** How often and how patiently to ask whether a payment went through. */
export const getPaymentSettings = (): Promise<PaymentSettings> =>
  read(paymentEndpoints.getPaymentSettings, undefined);
