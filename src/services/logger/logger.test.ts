import { waitFor } from '@testing-library/dom';

import { sleep } from '@/model/utilities';
import { analytics } from '@/platform/analytics';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';

import * as monitor from './experienceMonitor';
import { convertErrorToLoggerEvent, logger } from './logger';

/** Resolves when the last listener starts. By then, the permissions are settled. */
const initialize = (...pushListeners: (() => unknown)[]) =>
  new Promise<void>(resolve => monitor.ExperienceMonitor.initialize([...pushListeners, resolve]));

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(); // in development, errors are also written to the console
  await initialize();
  phone.monitoring.length = 0;
});

test('an action is reported without personal values', () => {
  logger.log({
    level: 'info',
    attributes: { pageName: 'home', eventType: 'initialize' },
    context: {
      RecordLocator: 'RETURN',
      CustomerNumber: '2222222222',
      UserName: 'tom@brevan.test',
      FirstName: 'Tom',
      LastName: 'Reed',
      EmailAddress: 'tom@brevan.test',
      JourneyKey: 'J-1',
    },
  });
  expect(phone.monitoring).toMatchObject([{ kind: 'action', name: 'home - initialize ' }]);
  expect(phone.monitoring[0]).toHaveProperty('values', { JourneyKey: 'J-1' });
});

const field = (name: string, value: unknown) =>
  JSON.stringify({ errors: [{ code: 'nsk:Refused', type: 'Validation', [name]: value }] });

test.each([
  ['a password', field('password', 'Brevan"123'), 'Brevan', 'nsk:Refused'],
  ['a security code', field('CVV', 123), 'CVV', 'Validation'],
  ['names', field('passengers', ['Tom', 'Reed']), 'Reed', 'nsk:Refused'],
  ['a card', 'Card 4111 1111 1111 1111 declined', '1111 1111', 'declined'],
  ['a token', `Token ${'ab1'.repeat(20)} has ended`, 'ab1', 'has ended'],
  ['an e-mail address', 'No member tom.reed@brevan.test', 'reed', 'No member'],
  ['a query string', 'Lost https://a.test/booking?lastname=Reed&x=1', 'Reed', 'a.test/booking'],
])('an error is reported without %s', (_what, message, secret, rest) => {
  logger.log(convertErrorToLoggerEvent('signIn', new TypeError(message)));
  const [report] = phone.monitoring;
  expect(report).toMatchObject({ kind: 'error', name: 'signIn', value: 'TypeError' });
  expect(report).toHaveProperty('reason', expect.stringContaining(rest));
  expect(report).toHaveProperty('stackTrace', expect.stringContaining('logger.test'));
  expect(JSON.stringify(report)).not.toContain(secret);
});

const fail = async () => {
  throw new Error('No');
};

test.each([
  ['the tracking request', () => jest.spyOn(permissions, 'requestTracking')],
  ['analytics', () => jest.spyOn(analytics, 'setCollection')],
  ['the notification request', () => jest.spyOn(permissions, 'requestNotifications')],
])('the push listeners start although %s fails', async (_step, spy) => {
  spy().mockImplementationOnce(fail);
  const listen = jest.fn();
  await initialize(fail, listen);
  expect(listen).toHaveBeenCalledTimes(1);
  expect(phone.monitoring).toHaveLength(2);
});

test('no push listener starts if the traveller refuses notifications', async () => {
  const request = jest.spyOn(permissions, 'requestNotifications').mockResolvedValueOnce(false);
  const listen = jest.fn();
  void initialize(listen);
  await waitFor(() => expect(request).toHaveBeenCalled());
  await sleep(0);
  expect(listen).not.toHaveBeenCalled();
});

test.each([
  ['allows tracking', true, 1],
  ['refuses tracking', false, 0],
])('when the traveller %s on iOS, errors are reported: %s', async (_choice, tracking, reports) => {
  const answers = { tracking, notifications: true };
  globalThis.brevanPhoneSetup = { operatingSystem: 'ios', answers };
  await jest.isolateModulesAsync(async () => {
    const iPhone = jest.requireActual<typeof monitor>('./experienceMonitor');
    await new Promise<void>(resolve => iPhone.ExperienceMonitor.initialize([fail, resolve]));
  });
  expect(globalThis.brevanPhone?.monitoring).toHaveLength(reports);
});
