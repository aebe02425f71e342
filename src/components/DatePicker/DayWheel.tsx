import DateTimePicker from '@react-native-community/datetimepicker';
import { StyleSheet } from 'react-native';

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
      style={styles.wheels}
    />
  );
}

// The wheels have a fixed width. Without this style, they would stand at the left edge of wider iPhones.
const styles = StyleSheet.create({ wheels: { alignSelf: 'center' } });
