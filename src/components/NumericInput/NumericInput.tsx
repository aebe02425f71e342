import { useLocalization } from '@/localization';
import { NON_NUMERIC_REGEX } from '@/model';

import { BaseTextInput, type BaseTextInputProps, type TextCallback } from '../BaseTextInput';

/** Keeps only the digits of what is typed or pasted. */
export function NumericInput({ onChangeText, ...field }: BaseTextInputProps) {
  const { localize } = useLocalization();

  const keepDigits: TextCallback = (text, setText) => {
    const digits = text.replace(NON_NUMERIC_REGEX, '');
    setText(digits);
    return onChangeText ? onChangeText(digits, setText) : true;
  };

  return (
    <BaseTextInput
      {...field}
      keyboardType="numeric"
      accessibilityRole={localize('numericInput.doubleTapToEditAccessibilityLabel')}
      onChangeText={keepDigits}
    />
  );
}
