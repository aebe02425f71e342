import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';

export interface AppSwitcher {
  /** Hides the app's screen in the app switcher. On Android, this also prevents screenshots. */
  setHidden(isHidden: boolean): Promise<void>;
}

/** From 0 to 1. Large digits may be legible behind a weaker blur. */
const BLUR = 1;

export const appSwitcher: AppSwitcher = {
  async setHidden(isHidden) {
    if (Platform.OS === 'ios') {
      await (isHidden
        ? enableAppSwitcherProtectionAsync(BLUR)
        : disableAppSwitcherProtectionAsync());
    } else {
      await (isHidden ? preventScreenCaptureAsync() : allowScreenCaptureAsync());
    }
  },
};
