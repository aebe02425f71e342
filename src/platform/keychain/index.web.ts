import { phone } from '../phone.web';
import type { KeptCredentials, SecretPlace, UnsavedPayment } from '.';

/** In memory only: whatever a browser stores, other pages and people can read. */
const createPlace = <Value>(entry: 'credentials' | 'unsavedPayment'): SecretPlace<Value> => ({
  read: async () => phone[entry] as Value | null,
  write: async value => void Object.assign(phone, { [entry]: value }),
  clear: async () => void Object.assign(phone, { [entry]: null }),
});

export const keychain = createPlace<KeptCredentials>('credentials');
export const unsavedPayment = createPlace<UnsavedPayment>('unsavedPayment');
