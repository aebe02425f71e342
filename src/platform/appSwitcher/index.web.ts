import { phone } from '../phone.web';
import type { AppSwitcher } from '.';

export const appSwitcher: AppSwitcher = {
  async setHidden(isHidden) {
    phone.isHiddenInAppSwitcher = isHidden;
  },
};
