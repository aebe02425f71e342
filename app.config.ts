// Lets this file import TypeScript.
import 'tsx/cjs';

import type { ConfigContext, ExpoConfig } from 'expo/config';

import { readSettings } from './src/platform/settings/readSettings';

const NAVY = '#0B2545';

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Brevan Airlines',
  slug: 'brevan-airlines',
  scheme: 'flybrevan',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  backgroundColor: NAVY,
  ios: { bundleIdentifier: 'com.flybrevan.mobile', supportsTablet: false },
  android: { package: 'com.flybrevan.mobile' },
  web: { bundler: 'metro', output: 'single' },
  extra: { settings: readSettings(process.env) },
});
