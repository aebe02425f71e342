import { type KeptCredentials, keychain as browserKeychain, type SecretPlace } from './index';

/** As the package is on phones: texts under a service and a key, each step at its own pace. */
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  const name = (key: string, options: { keychainService: string }) =>
    `${options.keychainService} ${key}`;
  const wait = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds));
  return {
    async getItemAsync(key: string, options: never) {
      return entries.get(name(key, options)) ?? null;
    },
    async setItemAsync(key: string, value: string, options: never) {
      await wait(10);
      entries.set(name(key, options), value);
    },
    async deleteItemAsync(key: string, options: never) {
      await wait(5);
      entries.delete(name(key, options));
    },
  };
});

const { keychain: phoneKeychain } = jest.requireActual<{ keychain: SecretPlace<KeptCredentials> }>(
  './index.ts',
);

test.each([
  ['phone', phoneKeychain],
  ['browser', browserKeychain],
])(
  'a %s keeps the last credentials until they are cleared, without being waited for',
  async (_where, keychain) => {
    const ada = { username: 'ada', password: 'Br"evan 1' };
    const kay = { username: 'kay', password: 'Br"evan 2' };
    expect(await keychain.read()).toBeNull();

    void keychain.write(ada);
    void keychain.clear();
    const nobody = keychain.read();
    void keychain.write(kay);

    expect(await nobody).toBeNull();
    expect(await keychain.read()).toEqual(kay);
    await keychain.clear();
    expect(await keychain.read()).toBeNull();
  },
);
