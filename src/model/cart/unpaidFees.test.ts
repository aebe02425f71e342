/*
 * Checks which fees `omitUnpaidFees` keeps for a given balance due, with the fees spread over two
 * passengers.
 */
import { makeBooking, makePassenger, makePassengerFee } from '../../../tests/support/bookings';
import { ChargeType } from '../enumerations/charges';
import { omitUnpaidFees } from './unpaidFees';

const fee = (code: string, amount: number) =>
  makePassengerFee({ code, serviceCharges: [{ type: ChargeType.ServiceCharge, amount }] });

// With 50.3 due, PETC (50), 2BG (0.2) and 1BG (0.1) are taken in that order, and SET (14) no
// longer fits. With 60 due, 9.7 stays uncovered, so all four fees remain.
test.each([
  ['the last ones that add up to the balance due', 50.3, ['SET']],
  ['none if nothing is due', 0, ['SET', '1BG', '2BG', 'PETC']],
  ['none if the fees do not add up to the balance due', 60, ['SET', '1BG', '2BG', 'PETC']],
])('fees that count as unpaid: %s', (_which, balanceDue, paid) => {
  const booking = makeBooking({
    breakdown: { balanceDue, totalPoints: 0, journeys: {} },
    passengers: [
      makePassenger({ fees: [fee('SET', 14), fee('1BG', 0.1)] }),
      makePassenger({ fees: [fee('2BG', 0.2), fee('PETC', 50)] }),
    ],
  });
  const { passengers } = omitUnpaidFees(booking);
  expect(passengers.flatMap(({ fees }) => fees).map(({ code }) => code)).toEqual(paid);
});
