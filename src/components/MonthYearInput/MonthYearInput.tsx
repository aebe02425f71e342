import { useLocalization } from '@/localization';

import { BaseTextInput, type BaseTextInputProps } from '../BaseTextInput';
import { cleanMonthYear } from './monthYear';
import { type MonthYearCallbacks, useMonthYearInput } from './useMonthYearInput';

interface MonthYearInputProps
  extends
    MonthYearCallbacks,
    Pick<BaseTextInputProps, 'assistiveText' | 'baseTextInputState' | 'placeholder'> {
  initialDate?: Date;
}

export function MonthYearInput(props: MonthYearInputProps) {
  const { initialDate, placeholder, assistiveText, baseTextInputState } = props;
  const { localize } = useLocalization();
  const { text, spokenText, ...callbacks } = useMonthYearInput(props, initialDate);
  return (
    <BaseTextInput
      {...callbacks}
      placeholder={placeholder}
      assistiveText={assistiveText}
      baseTextInputState={baseTextInputState}
      baseTextInputValue={text}
      clean={cleanMonthYear}
      keyboardType="number-pad"
      autoComplete="cc-exp"
      accessibilityLabel={[placeholder, spokenText].filter(Boolean).join(', ')}
      accessibilityRole={localize('monthYearInput.doubleTapToEditAccessibilityLabel')}
    />
  );
}
