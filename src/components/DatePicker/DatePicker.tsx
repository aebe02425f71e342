import { useRef } from 'react';
import { View } from 'react-native';

import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { operatingSystem } from '@/platform/operatingSystem';

import { AssistiveText, BaseTextInputState, PickerBox } from '../Field';
import { useFieldError } from '../Form';
import { PickerSheet } from '../PickerSheet';
import { PressArea } from '../PressArea';
import { CalendarDialog } from './CalendarDialog';
import { DayWheel } from './DayWheel';
import { type DatePickerValues, useDatePicker } from './useDatePicker';

interface DatePickerProps extends DatePickerValues {
  placeholder: string;
  assistiveText?: string;
  hasError?: boolean;
}

export function DatePicker(props: DatePickerProps) {
  const { placeholder, assistiveText, hasError = false, selectedDate } = props;
  const { minDate, maxDate, isLocalDate = false } = props;
  const { day, show, hide, confirm } = useDatePicker(props);
  const control = useRef<View>(null);
  useFieldError(control, hasError ? assistiveText : undefined);

  const value =
    selectedDate && getFormattedDate(selectedDate, DateFormatVariant.ISO8601ShortDate, isLocalDate);
  const state = hasError ? BaseTextInputState.Error : BaseTextInputState.Default;
  const picker = { label: placeholder, minDate, maxDate };
  return (
    <View>
      <PressArea
        ref={control}
        label={[placeholder, value, assistiveText].filter(Boolean).join(', ')}
        onPress={show}
      >
        <PickerBox
          state={state}
          header={value && placeholder}
          value={value}
          placeholder={placeholder}
        />
      </PressArea>
      <AssistiveText state={state}>{assistiveText}</AssistiveText>
      {day && operatingSystem === 'android' && (
        <CalendarDialog {...picker} day={day} onPick={confirm} onDismiss={hide} />
      )}
      {day && operatingSystem === 'ios' && (
        <PickerSheet label={placeholder} initialValue={day} onCancel={hide} onDone={confirm}>
          {(turnedTo, onTurn) => <DayWheel {...picker} day={turnedTo} onPick={onTurn} />}
        </PickerSheet>
      )}
    </View>
  );
}
