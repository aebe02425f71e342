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
  /** The item that the wheel shows. Null while the wheel is closed. */
  const [wheelIndex, setWheelIndex] = useState<number | null>(null);

  const pick = (position: number) => {
    const item = dropdownPickerList[position];
    if (item) onValueChange(item.value);
  };
  const closeWheel = () => setWheelIndex(null);
  const confirmWheel = () => {
    closeWheel();
    // If no item was chosen and the wheel was not turned, it shows the first item.
    pick(Math.max(0, wheelIndex ?? 0));
  };
  return {
    index,
    label: dropdownPickerList[index]?.label,
    pick,
    wheelIndex,
    turnWheel: setWheelIndex,
    openWheel: () => setWheelIndex(index),
    closeWheel,
    confirmWheel,
    onBackdropPress: wheelIndex === -1 ? closeWheel : confirmWheel,
  };
}
