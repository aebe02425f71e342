import { requireNativeModule } from 'expo';

export interface AppSwitcher {
  /** Hides the app's screen in the app switcher. On Android, this also prevents screenshots. */
  setHidden(isHidden: boolean): Promise<void>;
}

/** Our own native module for Android, in `platform/native`. iPhones use `index.ios.ts`. */
const getAppSwitcherModule = () => requireNativeModule<AppSwitcher>('AppSwitcherModule');

export const appSwitcher: AppSwitcher = {
  async setHidden(isHidden) {
    await getAppSwitcherModule().setHidden(isHidden);
  },
};
