import { phone } from '../phone.web';
import type { KeychainEntry, StoredCredentials, TransferRecord } from '.';

/** Keeps the value only in memory, because other people who use the browser could read what it stores. */
const createKeychainEntry = <Value>(entry: 'credentials' | 'sentMoney'): KeychainEntry<Value> => ({
  read: async () => phone[entry] as Value | null,
  write: async value => void Object.assign(phone, { [entry]: value }),
  clear: async () => void Object.assign(phone, { [entry]: null }),
});

export const keychain = createKeychainEntry<StoredCredentials>('credentials');
export const transferKeychain = createKeychainEntry<TransferRecord[]>('sentMoney');
