import { useState } from 'react';

import type { PickerOption } from '@/model/utilities';

export interface DropdownPickerValues<Value> {
  selectedPickerItem?: Value | null;
  dropdownPickerList: readonly PickerOption<Value>[];
  onValueChange: (value: Value) => void;
}

/** Items are identified by their position in the list. -1 means that none is chosen. */
export function useDropdownPicker<Value>(values: DropdownPickerValues<Value>) {
  const { selectedPickerItem, dropdownPickerList, onValueChange } = values;
  const index = dropdownPickerList.findIndex(({ value }) => value === selectedPickerItem);
  const [isWheelOpen, setIsWheelOpen] = useState(false);

  const pick = (position: number) => {
    const item = dropdownPickerList[position];
    if (item) onValueChange(item.value);
  };
  const closeWheel = () => setIsWheelOpen(false);
  const confirmWheel = (position: number) => {
    closeWheel();
    // If no item was chosen and the wheel was not turned, it shows the first item.
    pick(Math.max(0, position));
  };
  return {
    index,
    label: dropdownPickerList[index]?.label,
    pick,
    isWheelOpen,
    openWheel: () => setIsWheelOpen(true),
    closeWheel,
    confirmWheel,
    onBackdropPress: (position: number) =>
      position === -1 ? closeWheel() : confirmWheel(position),
  };
}
