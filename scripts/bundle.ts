/**
 * npm run bundle: checks as much of a release as is possible without Xcode and the Android SDK. It compiles the phones' bundles to
 * Hermes bytecode, evaluates the configuration of the native projects with all plugins, and checks that Expo finds our own native
 * modules.
 */
import { join } from 'node:path';

import { checkNativeModules, type NativeConfiguration } from './checkNativeModules';
import { developmentSettings } from './developmentSettings';
import { runExpo } from './expo';

async function main() {
  const settings = developmentSettings('http://localhost:4010');
  for (const platform of ['web', 'android', 'ios']) {
    const folder = join(__dirname, '..', 'dist', platform);
    await runExpo(['export', '--platform', platform, '--output-dir', folder], { settings });
  }
  const configuration = await runExpo(['config', '--type', 'introspect', '--json'], {
    settings,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await checkNativeModules(JSON.parse(configuration) as NativeConfiguration);
  console.log('The native configuration holds together.');
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
