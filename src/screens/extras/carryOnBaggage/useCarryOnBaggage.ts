/*
 * Adds the carry-on price and the bundle tooltip to the shared bag choice. The tooltip is a modal
 * of the choice's frame, so it shares that frame's single modal slot.
 */
import { useState } from 'react';

import { CARRY_ON_BAG, getLowestPrice } from '@/model/bags';
import { BagBundleFeeCode } from '@/model/codes';
import { BundleType } from '@/model/enumerations';
import { NavigationIdentifier } from '@/state';

import { useBagChoice } from '../bagChoice';
import { CarryOnBaggageModal } from './carryOnBaggageModal';

export function useCarryOnBaggage() {
  const choice = useBagChoice<CarryOnBaggageModal>(
    NavigationIdentifier.CarryOnBaggageScreen,
    CARRY_ON_BAG,
  );
  const [tooltipBundleType, setTooltipBundleType] = useState(BundleType.None);
  return {
    choice,
    carryOnBagPrice: getLowestPrice(choice.bags, [BagBundleFeeCode.BasicBundle]),
    tooltipBundleType,
    // Stores the type together with opening the modal, so that the modal can name the bundle that
    // was pressed.
    onTooltipPress(bundleType: BundleType) {
      setTooltipBundleType(bundleType);
      choice.frame.setModal(CarryOnBaggageModal.Information);
    },
  };
}
