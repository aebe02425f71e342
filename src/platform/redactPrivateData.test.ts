/*
 * Checks that private values disappear from texts of errors, even when JSON is quoted inside JSON
 * or cut off, while harmless fields such as code and type remain.
 */
import { redactPrivateData } from './redactPrivateData';

/**
 * The name contains quotes and ends with a backslash, so a pattern that stops at the first quote
 * would leave part of it behind.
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
])(
  'the card holder and security code are removed from a payment that was quoted %s',
  (_times, text) => {
    // Each round of quoting adds backslashes. Without them, one expected pattern fits all three
    // depths.
    expect(redactPrivateData(text).replaceAll('\\', '')).toMatch(
      /^"*{"code":"MC",<field>,<field>}"*$/,
    );
  },
);

test.each([
  ['a list with brackets', '{"names":["Ada [1A]","Bea"],"type":3}', '{<field>,"type":3}'],
  ['a list with gaps', '{"names":["Ada", null, "Bea Reed"],"type":3}', '{<field>,"type":3}'],
  [
    'a value that was cut off',
    '{"code":"MC","holder":"Ada Re\n at pay',
    '{"code":"MC",<field>\n at pay',
  ],
  ['an address in a path', 'GET v1/users/ada%40brevan.test', 'GET v1/users/<address>'],
])('%s is removed', (_what, text, redacted) => {
  expect(redactPrivateData(text)).toBe(redacted);
});
