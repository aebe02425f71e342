import type { Booking, BookingPassenger, BookingPayment } from '@/model/records';

import { pick } from '../responses/sparseResponses';

/**
 * Call this before a booking is stored. Only the check-in needs passport data, and only refunds need the numbers of cards and
 * vouchers. Both use the session's booking. To store a new field of a passenger or payment, name it here.
 */
export const omitPrivateData = <Stored extends Booking>(booking: Stored): Stored => ({
  ...booking,
  passengers: booking.passengers.map(omitPassportData),
  payments: booking.payments.map(omitAccount),
});

const omitPassportData = ({ infant, ...passenger }: BookingPassenger): BookingPassenger => ({
  ...pick(passenger, 'passengerKey', 'customerNumber', 'passengerTypeCode'),
  ...pick(passenger, 'name', 'program', 'fees', 'addresses'),
  infant: infant && { ...pick(infant, 'name', 'fees'), travelDocuments: [] },
  travelDocuments: [],
});

const omitAccount = ({ detail, ...payment }: BookingPayment): BookingPayment => ({
  ...pick(payment, 'paymentKey', 'code', 'createdDate', 'status', 'type', 'amount'),
  detail: { ...pick(detail, 'accountNumberId', 'parentPaymentId', 'installments'), binRange: 0 },
});
