import { join } from 'node:path';

import { getMirrorStateObject } from 'expo-modules-autolinking/build/inlineModules/inlineModules';

const NATIVE_MODULES = [
  'com.flybrevan.mobile.AppSwitcherModule',
  'com.flybrevan.mobile.HttpClientModule',
  'PassKitModule',
  'PrivateDataModule',
];

/** The property in which the native projects name the folders with our modules. */
const FOLDERS = 'expo.inlineModules.watchedDirectories';

/** The part that we need of what `expo config --type introspect` prints. */
export interface NativeConfiguration {
  _internal: {
    modResults: {
      android: { gradleProperties: { key?: string; value?: string }[] };
      ios: { podfileProperties: Record<string, string | undefined> };
    };
  };
}

/**
 * Throws if a build would lack one of our native modules. Expo recognizes them by the text of their source, and leaves out
 * unrecognized ones without a message.
 */
export async function checkNativeModules({ _internal }: NativeConfiguration): Promise<void> {
  const { android, ios } = _internal.modResults;
  const { kotlinClasses } = await findModules(
    android.gradleProperties.find(({ key }) => key === FOLDERS)?.value,
  );
  const { swiftModuleClassNames } = await findModules(ios.podfileProperties[FOLDERS]);
  const found = [...kotlinClasses, ...swiftModuleClassNames];
  const missing = NATIVE_MODULES.filter(name => !found.includes(name));
  if (missing.length > 0) {
    throw new Error(
      `Expo does not find these native modules: ${missing.join(', ')}. See how expo-modules-autolinking searches for them.`,
    );
  }
}

const findModules = (folders = '[]') =>
  getMirrorStateObject({
    watchedDirectories: JSON.parse(folders) as string[],
    appRoot: join(__dirname, '..'),
  });
