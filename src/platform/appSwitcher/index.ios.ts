import {
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
} from 'expo-screen-capture';

import type { AppSwitcher } from '.';

/** From 0 to 1. Large digits may be legible behind a weaker blur. */
const BLUR = 1;

export const appSwitcher: AppSwitcher = {
  async setHidden(isHidden) {
    await (isHidden ? enableAppSwitcherProtectionAsync(BLUR) : disableAppSwitcherProtectionAsync());
  },
};
