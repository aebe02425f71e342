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
  ['a refused read is not sent again', read, { statuses: [404] }, 'giveUp'],
  ['a read without a response is not sent again', read, { statuses: [undefined] }, 'giveUp'],

  ['a read is sent again after a server failure', read, { statuses: [503] }, 'sendAgain'],
  [
    'a read is sent again after a server failure, even if it was refused since',
    read,
    { statuses: [503, 404, 404] },
    'sendAgain',
  ],
  [
    'a read is given up after the fourth server failure',
    read,
    { statuses: [503, 503, 503, 503] },
    'giveUp',
  ],
  ['a change is not sent again after a server failure', change, { statuses: [503] }, 'giveUp'],
  ['a change without a response is not sent again', change, { statuses: [undefined] }, 'giveUp'],

  ['a read gets a new token if its token has timed out', read, { statuses: [440] }, 'renewToken'],
  ['a read is sent again with the new token', read, { statuses: [440], ...renewed }, 'sendAgain'],
  [
    'a read is sent again if its timed-out token was replaced meanwhile',
    read,
    { statuses: [440], token: 'replaced' },
    'sendAgain',
  ],
  [
    'a read is given up after the third token timeout',
    read,
    { statuses: [440, 440, 440], hasRenewedToken: true },
    'giveUp',
  ],
  [
    'a read without a token is given up if the status is a token timeout',
    read,
    { statuses: [440], token: 'none' },
    'giveUp',
  ],
  [
    'a read is sent again even after a sign-in',
    read,
    { statuses: [440], ...renewed, isSameTraveller: false },
    'sendAgain',
  ],

  [
    'a change gets a new token if its token has timed out',
    change,
    { statuses: [440] },
    'renewToken',
  ],
  [
    'a change is sent again with the new token',
    change,
    { statuses: [440], ...renewed },
    'sendAgain',
  ],
  [
    'a change is given up if its second attempt fails',
    change,
    { statuses: [440, 503], ...renewed },
    'giveUp',
  ],
  [
    'a change is not sent again after a sign-in',
    change,
    { statuses: [440], ...renewed, isSameTraveller: false },
    'giveUp',
  ],
  [
    "a change of the session's booking gets a new token if its token has timed out",
    bookingChange,
    { statuses: [440] },
    'renewToken',
  ],
  [
    "a change of the session's booking is not sent again with the new token",
    bookingChange,
    { statuses: [440], ...renewed },
    'giveUp',
  ],

  ['a read is sent again if its client token was refused', read, { statuses: [401] }, 'sendAgain'],
  [
    'a read is given up if the next client token is refused, too',
    read,
    { statuses: [401, 401] },
    'giveUp',
  ],
  [
    'a change is not sent again if its client token was refused',
    change,
    { statuses: [401] },
    'giveUp',
  ],
])('%s', (_name, request, parts, expected) => {
  expect(getRetryDecision({ ...request, ...parts })).toBe(expected);
});
