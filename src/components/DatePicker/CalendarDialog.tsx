import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import { useLocalization } from '@/localization';

import type { CalendarDialogProps } from './DayPicker';

const EARLIEST = new Date(1900, 0, 1);

/** Android's calendar. It is open while this component is mounted. */
export function CalendarDialog(props: CalendarDialogProps) {
  const { localize } = useLocalization();

  const pick = useEffectEvent((day: Date) => props.onPick(day));
  const dismiss = useEffectEvent(() => props.onDismiss());
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value: props.day,
      minimumDate: props.minDate ?? EARLIEST,
      maximumDate: props.maxDate,
      // Travellers enter the date of their birth, or the expiry date of a document. Both are usually years away.
      startOnYearSelection: true,
      positiveButton: { label: localize('datepicker.okCta') },
      negativeButton: { label: localize('signIn.bookingRemoval.cancelCta') },
      onValueChange: (_event, day) => pick(day),
      onDismiss: () => dismiss(),
      onError: () => dismiss(),
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, []);

  return null;
}
