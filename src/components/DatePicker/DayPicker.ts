/** The props of the platform's own picker. Each day is a date on the device's calendar. */
export interface DayPickerProps {
  label: string;
  day: Date;
  minDate?: Date;
  maxDate?: Date;
  onPick: (day: Date) => void;
}

export interface CalendarDialogProps extends DayPickerProps {
  onDismiss: () => void;
}
