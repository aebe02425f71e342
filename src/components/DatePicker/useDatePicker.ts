import { useState } from 'react';

import { clock } from '@/platform/clock';

import { clampDay, getShownDay, toMiddleOfDay } from './calendarDay';

export interface DatePickerValues {
  selectedDate?: Date;
  minDate?: Date;
  maxDate?: Date;
  /** Whether a date stands for its day on the device's calendar. Otherwise, it stands for its day in UTC. */
  isLocalDate?: boolean;
  /** Receives a time around noon of the chosen day, so that the day is the same in UTC and on the device's calendar. */
  onDateSelect: (date: Date) => void;
}

export function useDatePicker(values: DatePickerValues) {
  const { selectedDate, minDate, maxDate, isLocalDate = false, onDateSelect } = values;
  /** The day on which the picker opens. Null while the picker is closed. */
  const [day, setDay] = useState<Date | null>(null);

  const show = () => {
    const start = selectedDate ? getShownDay(selectedDate, isLocalDate) : clock.now();
    setDay(clampDay(toMiddleOfDay(start), minDate, maxDate));
  };
  const hide = () => setDay(null);
  const confirm = (chosenDay: Date) => {
    hide();
    onDateSelect(toMiddleOfDay(chosenDay));
  };

  return { day, show, hide, confirm };
}
