import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { createQueue } from '../queue';

export interface Credentials {
  username: string;
  password: string;
}

/** Holds one pair of credentials. Its operations take effect in the order in which they were started. */
export interface Keychain {
  read(): Promise<Credentials | null>;
  write(credentials: Credentials): Promise<void>;
  clear(): Promise<void>;
}

const ENTRY = 'credentials';
const OPTIONS = { keychainService: 'com.flybrevan.mobile' };

const inOrder = createQueue();

export const keychain: Keychain = {
  read: () =>
    inOrder(async () => {
      const entry = await getItemAsync(ENTRY, OPTIONS);
      const credentials: Credentials | null = entry && JSON.parse(entry);
      return credentials;
    }),
  write: credentials => inOrder(() => setItemAsync(ENTRY, JSON.stringify(credentials), OPTIONS)),
  clear: () => inOrder(() => deleteItemAsync(ENTRY, OPTIONS)),
};
