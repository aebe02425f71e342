import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { baseTheme } from '@/theme';

import type { DayPickerProps } from './DayPicker';

const serializeDay = (day: Date) => getFormattedDate(day, DateFormatVariant.ISO8601ShortDate, true);

export function DayWheel({ label, day, minDate, maxDate, onPick }: DayPickerProps) {
  return (
    <input
      type="date"
      aria-label={label}
      value={serializeDay(day)}
      min={minDate && serializeDay(minDate)}
      max={maxDate && serializeDay(maxDate)}
      onChange={event => event.target.value && onPick(new Date(`${event.target.value}T12:00`))}
      style={{
        ...baseTheme.typography.paragraphBodyRegularRegular,
        lineHeight: 2,
        margin: '16px auto',
      }}
    />
  );
}
