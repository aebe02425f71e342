// Lets this file import TypeScript.
import 'tsx/cjs';

import type { ConfigContext, ExpoConfig } from 'expo/config';

import { readSettings } from './src/platform/settings/readSettings';

const NAVY = '#112855';

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Brevan Airlines',
  slug: 'brevan-airlines',
  scheme: 'flybrevan',
  version: '2.1.1',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: NAVY,
  icon: './src/assets/app/icon.png',
  ios: { bundleIdentifier: 'com.flybrevan.mobile', supportsTablet: false },
  android: {
    package: 'com.flybrevan.mobile',
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-foreground.png',
      monochromeImage: './src/assets/app/adaptive-monochrome.png',
      backgroundColor: NAVY,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  extra: { settings: readSettings(process.env) },
});
