import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { createQueue } from '../queue';

export interface Credentials {
  username: string;
  password: string;
}

export interface KeptCredentials extends Credentials {
  /** Those that hold instead if a change takes effect whose answer never came. */
  others?: Credentials[];
}

/** Money that was sent for a booking which is not known to be saved yet. */
export interface UnsavedPayment {
  recordLocator: string;
  /** The reservation system has the booking in state for this token alone. */
  token: string;
  /** Of what the booking listed before. */
  earlierPaymentKeys: string[];
}

/** Holds one value. Its operations take effect in the order in which they were started. */
export interface SecretPlace<Value> {
  read(): Promise<Value | null>;
  write(value: Value): Promise<void>;
  clear(): Promise<void>;
}

const OPTIONS = { keychainService: 'com.flybrevan.mobile' };

const inOrder = createQueue();

const createPlace = <Value>(entry: string): SecretPlace<Value> => ({
  read: () =>
    inOrder(async () => {
      const text = await getItemAsync(entry, OPTIONS);
      const value: Value | null = text && JSON.parse(text);
      return value;
    }),
  write: value => inOrder(() => setItemAsync(entry, JSON.stringify(value), OPTIONS)),
  clear: () => inOrder(() => deleteItemAsync(entry, OPTIONS)),
});

/** The credentials of one member, and the last payment until its booking is saved. */
export const keychain = createPlace<KeptCredentials>('credentials');
export const unsavedPayment = createPlace<UnsavedPayment>('unsavedPayment');
