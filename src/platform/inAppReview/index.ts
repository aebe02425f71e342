import { isAvailableAsync, requestReview } from 'expo-store-review';

export interface InAppReview {
  /** Asks the traveller to review the app in the store. The phone decides whether they see this request. */
  request(): Promise<void>;
}

export const inAppReview: InAppReview = {
  async request() {
    if (await isAvailableAsync()) await requestReview();
  },
};
