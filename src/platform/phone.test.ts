/*
 * Checks that the network state, back key and alerts modules work with the simulated phone: what
 * happens to the phone reaches the app's subscribers, and what the app shows can be read from the
 * phone.
 */
import { alerts } from './alerts';
import { backKey } from './backKey';
import { networkState } from './networkState';
import { phone } from './phone.web';

test('a subscriber gets the present state of the network and each change', async () => {
  const received: (boolean | undefined)[] = [];
  // Unknown is reported as undefined, which is the first value the subscriber gets.
  phone.network = 'unknown';
  const unsubscribe = networkState.subscribe(isOnline => received.push(isOnline));

  window.dispatchEvent(new Event('offline'));
  window.dispatchEvent(new Event('online'));
  unsubscribe();
  // Set after unsubscribing, so the list stays at three entries while isOnline still sees the
  // change.
  phone.network = 'offline';

  expect(received).toEqual([undefined, false, true]);
  expect(await networkState.isOnline()).toBe(false);
});

test('the back key calls the newest handler first, and stops at the one that returns true', () => {
  const handledBy: string[] = [];
  // push returns the new length, which is at least 1, so the handler records its name and returns
  // isTaken.
  const createHandler = (name: string, isTaken: boolean) => () =>
    handledBy.push(name) > 0 && isTaken;
  backKey.subscribe(createHandler('screen', true));
  const closeSheet = backKey.subscribe(createHandler('sheet', false));

  // The sheet declines, so the press goes on to the screen, which takes it. After closeSheet, the
  // second press reaches the screen alone.
  expect(phone.pressBack()).toBe(true);
  closeSheet();
  phone.pressBack();

  expect(handledBy).toEqual(['sheet', 'screen', 'screen']);
});

test('an alert stays on the page until one of its buttons is pressed', () => {
  const onPress = jest.fn();
  alerts.show({
    title: 'Update Required',
    message: 'Please',
    buttons: [{ label: 'Now', onPress }],
  });
  expect(phone.alerts).toMatchObject([{ title: 'Update Required', buttons: ['Now'] }]);

  // Clicks the real button in the page, which has to run its action and remove both the dialog and
  // the phone's entry.
  document.querySelector('button')?.click();

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(phone.alerts).toEqual([]);
  expect(document.querySelector('dialog')).toBeNull();
});
