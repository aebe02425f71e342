export const extrasRoutes = {
  AddBagsScreen: 'addBags',
  CheckedBaggageScreen: 'checkedBaggage',
  CarryOnBaggageScreen: 'carryOnBaggage',
  BundleSelectionScreen: 'bundleSelection',
  SeatSelectionScreen: 'seatSelection',
} as const;
