export const paymentRoutes = {
  PaymentReviewScreen: 'paymentReview',
  PaymentDetailsScreen: 'paymentDetails',
  PaymentSuccessScreen: 'paymentSuccess',
} as const;
