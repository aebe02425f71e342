import { isAvailableAsync, requestReview } from 'expo-store-review';

export interface InAppReview {
  /** The phone decides whether the traveller sees the request. */
  request(): Promise<void>;
}

export const inAppReview: InAppReview = {
  async request() {
    if (await isAvailableAsync()) await requestReview();
  },
};
