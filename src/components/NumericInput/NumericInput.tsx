import { useLocalization } from '@/localization';
import { NON_NUMERIC_REGEX } from '@/model/limits';

import { BaseTextInput, type BaseTextInputProps } from '../BaseTextInput';

const keepDigits = (text: string) => text.replace(NON_NUMERIC_REGEX, '');

/** Keeps only the digits of what is typed or pasted. */
export function NumericInput({ clean = keepDigits, ...props }: BaseTextInputProps) {
  const { localize } = useLocalization();
  return (
    <BaseTextInput
      {...props}
      keyboardType="numeric"
      accessibilityRole={localize('numericInput.doubleTapToEditAccessibilityLabel')}
      clean={clean}
    />
  );
}
