import { makeCompleteBooking } from '../../../tests/support/completeBooking';
import { hasSameContents } from './compareBookings';

/** The end of a check-in saves only what counts. Whatever a step fills in belongs in the comparison, not in these lists. */
test('these fields alone can change without counting as a change of the booking', () => {
  const booking = makeCompleteBooking();
  const [passenger = {}] = booking.passengers;
  const isIgnored = (change: object) => hasSameContents({ ...booking, ...change }, booking);

  expect(Object.keys(booking).filter(field => isIgnored({ [field]: [] }))).toEqual([
    'currencyCode',
    'bookingKey',
    'info',
    'comments',
    'locators',
    'retrievedAt',
    'timetableReadAt',
  ]);
  expect(
    Object.keys(passenger).filter(field =>
      isIgnored({ passengers: [{ ...passenger, [field]: [] }] }),
    ),
  ).toEqual(['passengerTypeCode', 'program', 'fees']);
});
