import type { BookingCheckinSettings, PaymentSettings } from '@/model/records';
import { checkInEndpoints, paymentEndpoints } from '@/services/reservations';

import { loadInBackground } from '../common/loads';
import { prefetchClientToken, read, readOnce } from '../common/requests';

/** When check-in opens and closes, and who cannot use it. */
export const fetchBookingCheckinSettings = (): Promise<BookingCheckinSettings> =>
  readOnce(checkInEndpoints.getBookingCheckinSettings, undefined);

/** Call it while trips are still being found: what the airline lets travellers do is then known one answer sooner. */
export function prefetchForTrips() {
  loadInBackground(fetchBookingCheckinSettings());
  prefetchClientToken('businessRulesByRecordLocatorIdentity');
}

/** How often and how patiently to ask whether a payment went through. */
export const getPaymentSettings = (): Promise<PaymentSettings> =>
  read(paymentEndpoints.getPaymentSettings, undefined);
