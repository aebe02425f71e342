import { phone } from '../phone.web';
import type { Keychain } from '.';

/** In memory only: whatever a browser stores, other pages and people can read. */
export const keychain: Keychain = {
  read: async () => phone.credentials,
  async write(credentials) {
    phone.credentials = credentials;
  },
  async clear() {
    phone.credentials = null;
  },
};
