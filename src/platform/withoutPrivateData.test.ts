/*
 * Runs `withoutPrivateData` on one payment that was quoted as JSON one to three times.
 */
import { withoutPrivateData } from './withoutPrivateData';

/**
 * The holder's name contains quotes and ends in a backslash, which JSON has to escape again at
 * each level.
 */
const payment = JSON.stringify({
  code: 'MC',
  'CC::AccountHolderName': 'Ada "Countess" Reed\\',
  'CC::VerificationCode': '735',
});

test.each([
  ['once', payment],
  ['twice', JSON.stringify(payment)],
  ['three times', JSON.stringify(JSON.stringify(payment))],
])('a payment that was quoted %s is told without card and holder', (_times, text) => {
  expect(withoutPrivateData(text).replaceAll('\\', '')).toMatch(
    /^"*{"code":"MC",<field>,<field>}"*$/,
  );
});
