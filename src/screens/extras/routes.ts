/*
 * Links five navigation identifiers to the screens of the extras flow. Each entry is a function
 * that returns the component, not the component itself. With satisfies, the compiler checks the
 * entries against FlowScreens but keeps the exact type of the object.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { AddBagsScreen } from './addBags';
import { BundleSectionScreen } from './bundleSelection';
import { CarryOnBaggageScreen } from './carryOnBaggage';
import { CheckedBaggageScreen } from './checkedBaggage';
import { SeatSelectionScreen } from './seatSelection';

export const extrasScreens = {
  [NavigationIdentifier.AddBagsScreen]: () => AddBagsScreen,
  [NavigationIdentifier.CheckedBaggageScreen]: () => CheckedBaggageScreen,
  [NavigationIdentifier.CarryOnBaggageScreen]: () => CarryOnBaggageScreen,
  [NavigationIdentifier.BundleSelectionScreen]: () => BundleSectionScreen,
  [NavigationIdentifier.SeatSelectionScreen]: () => SeatSelectionScreen,
} satisfies FlowScreens;
