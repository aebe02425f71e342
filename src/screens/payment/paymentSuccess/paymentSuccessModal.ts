export enum PaymentSuccessModal {
  Loading,
  FlightChangeInterstitialLoading,
}
