import type { BookingCheckinSettings, PaymentSettings } from '@/model/records';
import { checkInEndpoints, paymentEndpoints } from '@/services/reservations';

import { loadInBackground } from '../common/loads';
import { prefetchClientToken, read, readOnce } from '../common/requests';

/** When check-in opens and closes, and who cannot use it. */
export const fetchBookingCheckinSettings = (): Promise<BookingCheckinSettings> =>
  readOnce(checkInEndpoints.getBookingCheckinSettings, undefined);

/** Call this while the trips are still loading, so that their check-in settings and business rules arrive sooner. */
export function prefetchForTrips() {
  loadInBackground(fetchBookingCheckinSettings());
  prefetchClientToken('businessRulesByRecordLocatorIdentity');
}

/** How often and how long to poll for the outcome of a payment. */
export const getPaymentSettings = (): Promise<PaymentSettings> =>
  read(paymentEndpoints.getPaymentSettings, undefined);
