import { act, fireEvent, render, screen } from '@testing-library/react';
import { type SyntheticEvent, useState } from 'react';
import { Platform } from 'react-native';

import { phone } from '@/platform/phone.web';

import { BaseTextInputState } from '../Field';
import { NumericInput } from '../NumericInput';
import { PasswordInput } from '../PasswordInput';
import { BaseTextInput } from './BaseTextInput';

afterEach(() => jest.restoreAllMocks());

test.each([
  // The text before the edit, the text after it, and the flight number that is left.
  ['QB', 'QB8', '8'],
  ['QB', '8135', '8135'],
  ['QB12', '8135', '8135'],
  ['QB12', 'QB8135', '8135'],
  ['QB', 'qb 8135', '8135'],
  ['QB8135', 'B8135', '8135'],
  ['QB8135', 'Q', ''],
  ['QB81', 'QB81x35', '8135'],
  ['QB8135', 'QB81357', '8135'],
  ['QB8135', '', ''],
])('a flight number shown as "%s" and edited to "%s" becomes "%s"', (shown, edited, number) => {
  const onChangeText = jest.fn();
  render(
    <NumericInput prefix="QB" maxLength={4} placeholder="Flight" onChangeText={onChangeText} />,
  );
  const field = screen.getByLabelText<HTMLInputElement>(/^Flight/);
  fireEvent.focus(field);
  if (shown !== 'QB') fireEvent.change(field, { target: { value: shown } });
  expect(field.value).toBe(shown);

  fireEvent.change(field, { target: { value: edited } });
  expect(onChangeText).toHaveBeenLastCalledWith(number);
  expect(field.value).toBe(`QB${number}`);

  fireEvent.blur(field);
  expect(field.value).toBe(number && `QB${number}`);
});

test.each([
  { Field: BaseTextInput, handedOn: "Val d'Or" },
  { Field: PasswordInput, handedOn: ' Val d’Or ' },
])(
  '$Field.name shows the text as typed, and passes "$handedOn" to its callbacks',
  ({ Field, handedOn }) => {
    const onEndEditing = jest.fn();
    function Form() {
      const [text, setText] = useState('');
      return (
        <>
          <Field
            placeholder="Text"
            baseTextInputValue={text}
            onChangeText={setText}
            onEndEditing={onEndEditing}
          />
          <button onClick={() => setText('Ottawa')}>{`"${text}"`}</button>
        </>
      );
    }
    render(<Form />);
    const field = screen.getByLabelText<HTMLInputElement>(/^Text/);
    fireEvent.focus(field);
    for (const value of [' Val ', ' Val d’Or ']) {
      fireEvent.change(field, { target: { value } });
      expect(field.value).toBe(value);
    }
    fireEvent.blur(field);
    expect(onEndEditing).toHaveBeenCalledWith(handedOn);

    fireEvent.click(screen.getByText(`"${handedOn}"`, { normalizer: text => text }));
    expect(field.value).toBe('Ottawa');
  },
);

test.each([
  ['android', 'address-line1', 'street-address'],
  ['android', 'address-line2', 'postal-address-extended'],
  ['android', 'cc-name', 'name'],
  ['android', 'postal-code', 'postal-code'],
  ['web', 'address-line1', 'address-line1'],
] as const)('on %s, a field for "%s" is filled in as "%s"', (system, autoComplete, name) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(<BaseTextInput placeholder="Text" autoComplete={autoComplete} />);
  expect(screen.getByLabelText<HTMLInputElement>('Text').autocomplete).toBe(name);
});

test.each([
  ['opens the keyboard', { isFocused: false, isKeyboardOpen: false }, ['focus']],
  ['changes nothing while the traveller types', { isFocused: true, isKeyboardOpen: true }, []],
  [
    'opens the keyboard again after the back key',
    { isFocused: true, isKeyboardOpen: false },
    ['blur', 'focus'],
  ],
  [
    'does not focus a disabled field',
    { isFocused: false, isKeyboardOpen: true, baseTextInputState: BaseTextInputState.Disabled },
    [],
  ],
])('a press beside the text %s', (_what, { isFocused, isKeyboardOpen, ...field }, expected) => {
  const events: string[] = [];
  const note = (event: SyntheticEvent) => events.push(event.type);
  render(
    <div onFocus={note} onBlur={note}>
      <BaseTextInput placeholder="Text" {...field} />
    </div>,
  );
  if (isFocused) act(() => screen.getByLabelText('Text').focus());
  phone.isKeyboardVisible = isKeyboardOpen;
  events.length = 0;
  fireEvent.click(screen.getByText('Text'));
  expect(events).toEqual(expected);
});

test.each([
  ['a field with text', 'Text, Too short', BaseTextInput, 'Leo'],
  ['an empty field', '', BaseTextInput, ''],
  ['a hidden password', '', PasswordInput, 'Leo'],
])(
  'on Android, the placeholder of %s is "%s", because the screen reader reads it instead of the label',
  (_what, placeholder, Field, text) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    render(<Field placeholder="Text" assistiveText="Too short" baseTextInputValue={text} />);
    const field = screen.getByLabelText<HTMLInputElement>('Text, Too short');
    expect(field.placeholder).toBe(placeholder);
  },
);
