import { NON_NUMERIC_REGEX } from '@/model/limits';

import { BaseTextInput, type BaseTextInputProps } from '../BaseTextInput';

const keepDigits = (text: string) => text.replace(NON_NUMERIC_REGEX, '');

/** Keeps only the digits of what is typed or pasted. */
export function NumericInput(props: BaseTextInputProps) {
  return <BaseTextInput {...props} keyboardType="numeric" clean={keepDigits} />;
}
