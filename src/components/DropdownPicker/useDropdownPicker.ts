import { useState } from 'react';

import type { PickerOption } from '@/model/utilities';

export interface DropdownPickerValues<Value> {
  selectedPickerItem?: Value | null;
  dropdownPickerList: readonly PickerOption<Value>[];
  onValueChange: (value: Value) => void;
}

/** Items go by their position; -1 is none. */
export function useDropdownPicker<Value>(values: DropdownPickerValues<Value>) {
  const { selectedPickerItem, dropdownPickerList, onValueChange } = values;
  const index = dropdownPickerList.findIndex(({ value }) => value === selectedPickerItem);
  /** What the wheel shows while it is open. */
  const [turnedTo, setTurnedTo] = useState<number | null>(null);

  const pick = (position: number) => {
    const item = dropdownPickerList[position];
    if (item) onValueChange(item.value);
  };
  const closeWheel = () => setTurnedTo(null);
  const confirmWheel = () => {
    closeWheel();
    // A wheel that nobody has turned shows the first item.
    pick(Math.max(0, turnedTo ?? 0));
  };
  return {
    index,
    label: dropdownPickerList[index]?.label,
    pick,
    turnedTo,
    turnWheel: setTurnedTo,
    openWheel: () => setTurnedTo(index),
    closeWheel,
    confirmWheel,
    pressBesideWheel: turnedTo === -1 ? closeWheel : confirmWheel,
  };
}
