import DateTimePicker from '@react-native-community/datetimepicker';

import { getLocale } from '@/model/dates';
import { ColorPalette } from '@/theme';

import type { DayPickerProps } from './DayPicker';

/** The wheels of iPhones for day, month and year, which tell every turn. */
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
