import { useLocalization } from '@/localization';
import { MAX_PHONE_NUMBER_LENGTH } from '@/model/limits';
import { editPhoneNumber } from '@/model/validation';

import type { BaseTextInputProps } from '../BaseTextInput';
import { NumericInput } from '../NumericInput';

interface PhoneNumberInputProps extends BaseTextInputProps {
  placeholder: string;
  baseTextInputValue: string;
}

/** For a traveller's own number, which phones fill in by themselves. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const { placeholder, baseTextInputValue } = props;
  const { localize } = useLocalization();
  // Without a `maxLength`, which would shorten what is filled in.
  const limit = localize('baseTextInput.maxLengthAccessibilityLabel', {
    maxLength: MAX_PHONE_NUMBER_LENGTH,
  });
  return (
    <NumericInput
      {...props}
      autoComplete="tel"
      accessibilityLabel={`${placeholder}, ${limit}`}
      clean={edited => editPhoneNumber(baseTextInputValue, edited)}
    />
  );
}
