/*
 * Draws the text inputs in their different states: plain, prefixed, with icons, disabled, focused
 * and in error. Common props are kept in small objects and spread on each input, so a sample shows
 * only what sets it apart. Apart from the phone number, no input gets its text from state here.
 */
import { useState } from 'react';

import {
  BaseTextInput,
  BaseTextInputState,
  MonthYearInput,
  NumericInput,
  PasswordInput,
  PhoneNumberInput,
} from '@/components';
import { useLocalization } from '@/localization';

import { Block } from '../Block';

/**
 * Error here is the input state and hides the global Error class throughout this module, so code
 * that needs to throw can't use that name.
 */
const { Default, Disabled, Error, Focused } = BaseTextInputState;

export function TextInputs() {
  const { localize } = useLocalization();
  const texts = { assistiveText: 'Short assistive message', placeholder: 'Placeholder Text' };
  // The const assertion keeps 'settings' as a literal type. Without it the property would widen to
  // string, which a prop that accepts only certain icon names would reject.
  const leftIcon = { leftIcon: 'settings', leftIconAccessibilityLabel: 'Setting Icon' } as const;
  const header = { placeholderHeader: 'Placeholder Header Text' };
  // Order matters where a spread and a prop overlap: the second input sets its placeholder after
  // spreading texts, so its own text wins over 'Placeholder Text'.
  return (
    <Block title="Text Input">
      <BaseTextInput {...texts} {...leftIcon} {...header} />
      <BaseTextInput
        {...texts}
        {...leftIcon}
        {...header}
        placeholder="Example with prefix"
        prefix="QB"
      />
      <BaseTextInput {...texts} {...leftIcon} />
      <BaseTextInput
        {...texts}
        {...leftIcon}
        rightIcon="settings"
        rightIconAccessibilityLabel="Setting Icon"
        isRightIconVisible
      />
      <BaseTextInput {...texts} baseTextInputState={Disabled} />
      <BaseTextInput {...texts} baseTextInputState={Error} placeholderHeader="Error State" />
      <PasswordInput placeholder={localize('signIn.password.label')} />
    </Block>
  );
}

export function NumericInputs() {
  // Holds the phone number because that input is controlled: what is typed must come back through
  // baseTextInputValue.
  const [phoneNumber, setPhoneNumber] = useState('');
  const texts = {
    assistiveText: 'Short assistive message',
    placeholder: 'Flight number',
    placeholderHeader: 'Flight number',
  };
  return (
    <Block title="Numeric Input View">
      <NumericInput {...texts} prefix="QB" baseTextInputState={Default} />
      <NumericInput {...texts} baseTextInputState={Focused} />
      <NumericInput {...texts} baseTextInputState={Disabled} />
      <NumericInput {...texts} baseTextInputState={Error} assistiveText="Error message" />
      <PhoneNumberInput
        placeholder="Phone number"
        baseTextInputValue={phoneNumber}
        onChangeText={setPhoneNumber}
      />
    </Block>
  );
}

export function MonthYearInputs() {
  // The empty handlers are there for the props only; dates entered in these samples are dropped.
  const field = { placeholder: 'MM/YY', onChangeDate() {}, onEndEditing() {} };
  // Spread on both failing samples, one without a date and one starting from today's date, so the
  // error look can be compared for an empty and a filled field.
  const wrong = { baseTextInputState: Error, assistiveText: 'Invalid Expiration Date' };
  return (
    <Block title="Month Year Input View">
      <MonthYearInput {...field} baseTextInputState={Default} />
      <MonthYearInput {...field} {...wrong} />
      <MonthYearInput {...field} {...wrong} initialDate={new Date()} />
    </Block>
  );
}
