/*
 * Runs each pattern against texts it must accept and texts it must refuse, then checks that very
 * long, almost valid input is refused in time. The last test looks at the captured groups instead
 * of the mere match.
 */
import { runInNewContext } from 'node:vm';

import { EMAIL_REGEX, SIGNIN_REGEX } from './emailPatterns';
import {
  FLIGHT_REFERENCE_SELL_KEY_REGEX,
  MONTH_YEAR_REGEX,
  NAME_REGEX,
  PASSPORT_NUMBER_CA_POLICY,
  PASSPORT_NUMBER_US_POLICY,
  PASSWORD_REGEX,
  POSTAL_CODE_CA_POLICY,
  POSTAL_CODE_US_POLICY,
} from './patterns';

/**
 * Shared by both tables, because the sign-in pattern accepts every e-mail address too. The last
 * entry ends in the one extra dot that both patterns allow.
 */
const ADDRESSES = [
  'a@b.c',
  "o'neil+1@mail.brevan.ca",
  '"two words"@b.ca',
  'rené@québec.ca',
  'a@b.c.',
];

test.each([
  {
    what: 'e-mail addresses',
    pattern: EMAIL_REGEX,
    accepted: ADDRESSES,
    refused: [
      'a@b',
      'a..b@c.ca',
      'a@b.c1',
      'a;b@c.ca',
      'a@-b.ca',
      'a b@c.ca',
      'a@b.ca..',
      '@b.ca',
      '',
    ],
  },
  {
    what: 'user names',
    pattern: SIGNIN_REGEX,
    accepted: [...ADDRESSES, '1234567890', '123 456 7890', '123 4567890', '1234567890.'],
    refused: ['123  456 7890', '123456789', '12345678901', 'a@b', 'a@b.ca 1234567890'],
  },
  {
    what: 'names',
    pattern: NAME_REGEX,
    accepted: ['Jean-René', 'Marie-Ève', 'Ana María', "D'Éon", 'J.R.', 'Anne & Bob', 'Åse', '李'],
    refused: ['-Paul', 'Paul2', 'Paul;', ''],
  },
  {
    what: 'passwords',
    pattern: PASSWORD_REGEX,
    accepted: ['Abcdefg1', 'é!A4567890123456'],
    refused: ['abcdefg1', 'Abcdefgh', 'Abcd efg1', 'Abcdef1', 'Abcdefghijklmno12'],
  },
  {
    what: 'Canadian postal codes',
    pattern: POSTAL_CODE_CA_POLICY,
    accepted: ['K1A 0B1', 'k1a0b1', 'K1A  0B1'],
    refused: ['D1A 0B1', 'W1A 0B1', 'K1A-0B1', 'K1A 0B'],
  },
  {
    what: 'ZIP codes',
    pattern: POSTAL_CODE_US_POLICY,
    accepted: ['12345', '123456789', '12345 6789', '12345-6789'],
    refused: ['1234', '12345-678'],
  },
  {
    what: 'Canadian passport numbers',
    pattern: PASSPORT_NUMBER_CA_POLICY,
    accepted: ['AB123456', 'AB1234567', 'A123456BC'],
    refused: ['A1234567', 'AB12345'],
  },
  {
    what: 'United States passport numbers',
    pattern: PASSPORT_NUMBER_US_POLICY,
    accepted: ['12345678', 'A12345678', '123456789'],
    refused: ['AB12345678', '1234567'],
  },
  {
    what: 'expiry dates while they are typed',
    pattern: MONTH_YEAR_REGEX,
    accepted: ['', '0', '1', '1/', '12/2', '12/25', '1225', '12-25'],
    refused: ['00', '12/255', '/25'],
  },
])('the pattern for $what accepts only valid ones', ({ pattern, accepted, refused }) => {
  // Comparing the wrongly judged texts with an empty list makes a failure show which texts they
  // are.
  expect(accepted.filter(text => !pattern.test(text))).toEqual([]);
  expect(refused.filter(text => pattern.test(text))).toEqual([]);
});

// Each text fails only near its end, after thousands of repetitions: at the "!", for want of an
// "@", or for want of a closing quote.
test.each([
  ['dots in the domain', `a@${'a.'.repeat(10_000)}!`],
  ['dots before the @', 'a.'.repeat(10_000)],
  ['spaces in quotes', `"${' '.repeat(10_000)}`],
])('many %s do not freeze the app', (_what, text) => {
  // A running match blocks the thread, so a timer of the test runner could not stop it. The
  // context's timeout interrupts it and throws. `userName` is tried only after `email` has refused
  // the text, so a false result covers both.
  const refuse = () =>
    runInNewContext('email.test(text) || userName.test(text)', patterns, { timeout: 5_000 });
  const patterns = { email: EMAIL_REGEX, userName: SIGNIN_REGEX, text };

  expect(refuse()).toBe(false);
});

test('a flight reference is split into its date, carrier and flight number', () => {
  // Drops the whole match and keeps the groups; a reference that does not match gives undefined.
  const parts = (reference: string) => FLIGHT_REFERENCE_SELL_KEY_REGEX.exec(reference)?.slice(1);

  expect(parts('20240315 XYZABC QB123')).toEqual(['2024', '03', '15', 'QB', '123']);
  // The word between date and carrier may be absent, and a blank may precede the flight number.
  expect(parts('20240315 QB 123')).toEqual(['2024', '03', '15', 'QB', '123']);
});
