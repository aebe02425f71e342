import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { createQueue } from '../queue';

export interface Credentials {
  username: string;
  password: string;
}

export interface KeptCredentials extends Credentials {
  /** Those that hold instead if a change was done whose answer never came. */
  changed?: Credentials;
}

/** Holds the credentials of one member. Its operations take effect in the order in which they were started. */
export interface Keychain {
  read(): Promise<KeptCredentials | null>;
  write(credentials: KeptCredentials): Promise<void>;
  clear(): Promise<void>;
}

const ENTRY = 'credentials';
const OPTIONS = { keychainService: 'com.flybrevan.mobile' };

const inOrder = createQueue();

export const keychain: Keychain = {
  read: () =>
    inOrder(async () => {
      const entry = await getItemAsync(ENTRY, OPTIONS);
      const credentials: KeptCredentials | null = entry && JSON.parse(entry);
      return credentials;
    }),
  write: credentials => inOrder(() => setItemAsync(ENTRY, JSON.stringify(credentials), OPTIONS)),
  clear: () => inOrder(() => deleteItemAsync(ENTRY, OPTIONS)),
};
