import { isAvailableAsync, requestReview } from 'expo-store-review';

export interface InAppReview {
  /** The phone decides whether it really asks the traveller. */
  request(): Promise<void>;
}

export const inAppReview: InAppReview = {
  async request() {
    if (await isAvailableAsync()) await requestReview();
  },
};
