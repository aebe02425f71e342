/*
 * Checks how settings are read from environment variables and written back, including the names of
 * the variables and the error for missing ones.
 */
import { readSettings, toEnvironment } from './readSettings';

test('the error for missing settings lists all of them', () => {
  const attempt = () => readSettings({ BREVAN_SERVICES_LOYALTY_URL: 'https://loyalty.example' });

  // A string given to `toThrow` only has to occur in the message, so each line checks one name of
  // the list.
  expect(attempt).toThrow('BREVAN_SERVICES_LOYALTY_API_KEY');
  expect(attempt).toThrow('BREVAN_STORES_IOS_STORE_ID');
  expect(attempt).not.toThrow('BREVAN_SERVICES_LOYALTY_URL');
});

test('settings that were written to an environment are read back completely', () => {
  // Answers any variable with its own name, so a new setting is covered without a change here.
  const everyVariable = new Proxy({}, { get: (_target, name) => `value of ${String(name)}` });
  const settings = readSettings(everyVariable);

  expect(settings.clients.flightChange.clientId).toBe(
    'value of BREVAN_CLIENTS_FLIGHT_CHANGE_CLIENT_ID',
  );
  expect(readSettings(toEnvironment(settings))).toEqual(settings);
});
