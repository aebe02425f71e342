import { type FailedRequest, getRetryDecision, type RetryDecision } from './retryDecision';

const read: FailedRequest = {
  effect: 'read',
  resends: { afterNewToken: 2, afterServerFailure: 3, afterNewClientToken: 1 },
  statuses: [],
  token: 'current',
  hasRenewedToken: false,
  isSameTraveller: true,
};
const change: FailedRequest = { ...read, effect: 'change' };
const bookingChange: FailedRequest = { ...read, effect: 'changeOfBookingInState' };
const renewed = { token: 'replaced', hasRenewedToken: true } as const;

test.each<[string, FailedRequest, Partial<FailedRequest>, RetryDecision]>([
  ['a read that was refused', read, { statuses: [404] }, 'giveUp'],
  ['a read without an answer', read, { statuses: [undefined] }, 'giveUp'],

  ['a read, server failure', read, { statuses: [503] }, 'sendAgain'],
  ['the same, refused since', read, { statuses: [503, 404, 404] }, 'sendAgain'],
  ['the same for the fourth time', read, { statuses: [503, 503, 503, 503] }, 'giveUp'],
  ['a change, server failure', change, { statuses: [503] }, 'giveUp'],
  ['a change without an answer', change, { statuses: [undefined] }, 'giveUp'],

  ['a read whose token timed out', read, { statuses: [440] }, 'renewToken'],
  ['the same with a new token', read, { statuses: [440], ...renewed }, 'sendAgain'],
  ['a read, token replaced meanwhile', read, { statuses: [440], token: 'replaced' }, 'sendAgain'],
  [
    'a read whose new token timed out too',
    read,
    { statuses: [440, 440, 440], hasRenewedToken: true },
    'giveUp',
  ],
  ['a read without a token', read, { statuses: [440], token: 'none' }, 'giveUp'],
  [
    'a read after a sign-in',
    read,
    { statuses: [440], ...renewed, isSameTraveller: false },
    'sendAgain',
  ],

  ['a change whose token timed out', change, { statuses: [440] }, 'renewToken'],
  ['the same with a new token', change, { statuses: [440], ...renewed }, 'sendAgain'],
  ['the same, failed again', change, { statuses: [440, 503], ...renewed }, 'giveUp'],
  [
    'a change after a sign-in',
    change,
    { statuses: [440], ...renewed, isSameTraveller: false },
    'giveUp',
  ],
  ['a change of the booking in state', bookingChange, { statuses: [440] }, 'renewToken'],
  ['the same with a new token', bookingChange, { statuses: [440], ...renewed }, 'giveUp'],

  ['a read, client token refused', read, { statuses: [401] }, 'sendAgain'],
  ['the same with another one', read, { statuses: [401, 401] }, 'giveUp'],
  ['a change, client token refused', change, { statuses: [401] }, 'giveUp'],
])('%s', (_name, request, parts, expected) => {
  expect(getRetryDecision({ ...request, ...parts })).toBe(expected);
});
