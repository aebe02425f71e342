import { useLocalization } from '@/localization';
import { MAX_PHONE_NUMBER_LENGTH } from '@/model/limits';
import { editPhoneNumber } from '@/model/validation';

import { BaseTextInput, type BaseTextInputProps } from '../BaseTextInput';

interface PhoneNumberInputProps extends BaseTextInputProps {
  baseTextInputValue: string;
}

/** For the traveller's own number, which phones can fill in. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const { localize } = useLocalization();
  return (
    <BaseTextInput
      {...props}
      keyboardType="numeric"
      autoComplete="tel"
      // There is no `maxLength`, because it would cut off a number that the phone fills in.
      accessibilityRole={localize('baseTextInput.maxLengthAccessibilityLabel', {
        maxLength: MAX_PHONE_NUMBER_LENGTH,
      })}
      clean={edited => editPhoneNumber(props.baseTextInputValue, edited)}
    />
  );
}
