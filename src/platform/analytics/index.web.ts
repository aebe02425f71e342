import { phone } from '../phone.web';
import type { Analytics } from '.';

let isCollecting = false;

export const analytics: Analytics = {
  async setCollection(isOn) {
    isCollecting = isOn;
  },
  async log(event) {
    if (isCollecting) phone.analytics.push(event);
  },
};
