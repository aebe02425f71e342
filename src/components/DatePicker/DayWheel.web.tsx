import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { baseTheme } from '@/theme';

import type { DayPickerProps } from './DayPicker';

const write = (day: Date) => getFormattedDate(day, DateFormatVariant.ISO8601ShortDate, true);

export function DayWheel({ label, day, minDate, maxDate, onPick }: DayPickerProps) {
  return (
    <input
      type="date"
      aria-label={label}
      value={write(day)}
      min={minDate && write(minDate)}
      max={maxDate && write(maxDate)}
      onChange={event => event.target.value && onPick(new Date(`${event.target.value}T12:00`))}
      style={{
        ...baseTheme.typography.paragraphBodyRegularRegular,
        lineHeight: 2,
        margin: '16px auto',
      }}
    />
  );
}
