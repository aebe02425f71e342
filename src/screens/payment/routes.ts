import { type FlowScreens, NavigationIdentifier } from '@/state';

import { PaymentDetailsScreen } from './paymentDetails';
import { PaymentReviewScreen } from './paymentReview';
import { PaymentSuccessScreen } from './paymentSuccess';

export const paymentScreens = {
  [NavigationIdentifier.PaymentReviewScreen]: () => PaymentReviewScreen,
  [NavigationIdentifier.PaymentDetailsScreen]: () => PaymentDetailsScreen,
  [NavigationIdentifier.PaymentSuccessScreen]: () => PaymentSuccessScreen,
} satisfies FlowScreens;
