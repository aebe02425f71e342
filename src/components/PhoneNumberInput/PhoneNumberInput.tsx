import { useLocalization } from '@/localization';
import { MAX_PHONE_NUMBER_LENGTH } from '@/model/limits';
import { editPhoneNumber } from '@/model/validation';

import { BaseTextInput, type BaseTextInputProps } from '../BaseTextInput';

interface PhoneNumberInputProps extends BaseTextInputProps {
  baseTextInputValue: string;
}

/** For a traveller's own number, which phones fill in by themselves. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const { localize } = useLocalization();
  return (
    <BaseTextInput
      {...props}
      keyboardType="numeric"
      autoComplete="tel"
      // A `maxLength` would shorten what is filled in.
      accessibilityRole={localize('baseTextInput.maxLengthAccessibilityLabel', {
        maxLength: MAX_PHONE_NUMBER_LENGTH,
      })}
      clean={edited => editPhoneNumber(props.baseTextInputValue, edited)}
    />
  );
}
