import { useState } from 'react';

import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';
import type { CalendarDialogProps } from './DayPicker';
import { DayWheel } from './DayWheel';

export function CalendarDialog(props: CalendarDialogProps) {
  const { localize } = useLocalization();
  const [day, setDay] = useState(props.day);
  return (
    <InformativeDialog
      accessibilityTitle={props.label}
      isHorizontalCTAs
      primaryButtonText={localize('datepicker.okCta')}
      onPrimaryButtonPress={() => props.onPick(day)}
      secondaryButtonText={localize('signIn.bookingRemoval.cancelCta')}
      onSecondaryButtonPress={props.onDismiss}
    >
      <DayWheel {...props} day={day} onPick={setDay} />
    </InformativeDialog>
  );
}
