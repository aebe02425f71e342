import { phone } from '../phone.web';
import type { InAppReview } from '.';

export const inAppReview: InAppReview = {
  async request() {
    phone.reviewRequests += 1;
  },
};
