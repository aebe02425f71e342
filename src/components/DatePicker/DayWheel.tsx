import DateTimePicker from '@react-native-community/datetimepicker';

import { getLocale } from '@/model/dates';
import { ColorPalette } from '@/theme';

import type { DayPickerProps } from './DayPicker';

/** The iPhone's wheels for day, month and year. Each turn calls `onPick`. */
export function DayWheel({ label, day, minDate, maxDate, onPick }: DayPickerProps) {
  return (
    <DateTimePicker
      aria-label={label}
      mode="date"
      display="spinner"
      value={day}
      minimumDate={minDate}
      maximumDate={maxDate}
      locale={getLocale().languageCode}
      textColor={ColorPalette.black}
      themeVariant="light"
      onValueChange={(_event, turned) => onPick(turned)}
    />
  );
}
