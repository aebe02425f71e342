import { phone } from '../phone.web';
import type { KeptCredentials, SecretPlace, SentMoney } from '.';

/** In memory only: whatever a browser stores, other pages and people can read. */
const createPlace = <Value>(entry: 'credentials' | 'sentMoney'): SecretPlace<Value> => ({
  read: async () => phone[entry] as Value | null,
  write: async value => void Object.assign(phone, { [entry]: value }),
  clear: async () => void Object.assign(phone, { [entry]: null }),
});

export const keychain = createPlace<KeptCredentials>('credentials');
export const sentMoney = createPlace<SentMoney[]>('sentMoney');
