import { phone } from '../phone.web';
import type { InAppReview } from './index';

export const inAppReview: InAppReview = {
  async request() {
    phone.reviewRequests += 1;
  },
};
