import {
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
} from 'expo-screen-capture';

import type { AppSwitcher } from '.';

// This is not in `index.ts`, because the Android build leaves out `expo-screen-capture`, and importing it would throw.

/** From 0 to 1. Large digits may be legible behind a weaker blur. */
const BLUR = 1;

export const appSwitcher: AppSwitcher = {
  async setHidden(isHidden) {
    await (isHidden ? enableAppSwitcherProtectionAsync(BLUR) : disableAppSwitcherProtectionAsync());
  },
};
