/*
 * Connects the app's push listeners to the simulated phone, which picks the foreground or
 * background ones by its app state. Registering either kind also opens the development stream, if
 * its URL is set.
 */
import { phone, pushMessages } from '../phone.web';
import { settings } from '../settings';
import type { Push } from '.';

export const push: Push = {
  getToken: async () => phone.pushToken,
  onMessage(listener) {
    listenToSandbox();
    return pushMessages.foreground.add(listener);
  },
  onMessageInBackground(listener) {
    listenToSandbox();
    pushMessages.background.add(listener);
  },
};

let sandbox: EventSource | undefined;

/** In development, the sandbox airline takes the place of the push service. */
function listenToSandbox() {
  // Both registrations come through here, and a second stream would deliver each message twice.
  if (sandbox || !settings.developmentPushUrl) return;
  sandbox = new EventSource(settings.developmentPushUrl);
  sandbox.addEventListener('message', event => phone.deliverPush(JSON.parse(event.data)));
}
