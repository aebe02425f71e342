import { phone } from '../phone.web';
import type { KeptCredentials, SecretPlace, UnsavedPayment } from '.';

/** In memory only: whatever a browser stores, other pages and people can read. */
export const keychain: SecretPlace<KeptCredentials> = {
  read: async () => phone.credentials,
  async write(credentials) {
    phone.credentials = credentials;
  },
  async clear() {
    phone.credentials = null;
  },
};

export const unsavedPayment: SecretPlace<UnsavedPayment> = {
  read: async () => phone.unsavedPayment,
  async write(payment) {
    phone.unsavedPayment = payment;
  },
  async clear() {
    phone.unsavedPayment = null;
  },
};
