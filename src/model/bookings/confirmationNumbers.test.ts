/*
 * Checks which confirmation numbers a journey gets, and in which order, depending on the carriers
 * that operate its flights.
 */
import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { getConfirmationNumber } from './confirmationNumbers';

/**
 * Strips the translation key down to the carrier code, so that the results show codes as names.
 */
const localize = (key: string) => key.replace('flights.carrierCodeShort', '');

const booking = makeBooking({
  recordLocator: 'BREVAN',
  locators: { recordLocators: [{ owningSystemCode: 'AS', recordCode: 'ALASKA' }] },
});

const flownBy = (...carrierCodes: string[]) =>
  makeJourney({
    segments: carrierCodes.map(carrierCode =>
      makeSegment({ identifier: { carrierCode: 'QB' }, externalIdentifier: { carrierCode } }),
    ),
  });

// The booking has no locator for HA, so that case gets the first one listed, ALASKA. The airline's
// number follows the partner's unless the airline flies first.
test.each([
  ['the airline', ['QB'], ['QB BREVAN']],
  ['the airline and a partner', ['QB', 'AS'], ['QB BREVAN', 'AS ALASKA']],
  ['a partner on both flights', ['AS', 'AS'], ['AS ALASKA', 'QB BREVAN']],
  ['a partner without a number of its own', ['HA'], ['HA ALASKA', 'QB BREVAN']],
])('confirmation numbers for a journey operated by %s', (_carriers, carrierCodes, expected) => {
  const numbers = getConfirmationNumber(flownBy(...carrierCodes), booking, localize);
  expect(numbers.map(entry => `${entry.carrierName} ${entry.confirmationNumber}`)).toEqual(
    expected,
  );
});
