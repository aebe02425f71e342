import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';

import { BaseTextInput } from '../BaseTextInput';
import { PressArea } from '../PressArea';
import { useHeaderFocus } from './headerFocus';
import { Overlay } from './Overlay';
import { WindowView } from './WindowView';

const phone = globalThis.brevanPhone!;

function Page() {
  const header = useHeaderFocus();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  return (
    <>
      <Text ref={header}>Payment</Text>
      <BaseTextInput placeholder="Name" />
      <PressArea label="Help" onPress={() => setIsHelpOpen(true)} />
      {isHelpOpen && (
        <Overlay>
          <PressArea label="Close" onPress={() => setIsHelpOpen(false)} />
        </Overlay>
      )}
    </>
  );
}

const press = (name: string) => {
  const button = screen.getByRole('button', { name });
  act(() => button.focus());
  fireEvent.click(button);
  act(() => jest.advanceTimersByTime(300));
};

test.each([
  ['at the title', () => {}, () => screen.getByText('Payment')],
  [
    'at the field in which the traveller is already typing',
    () => act(() => screen.getByRole('textbox').focus()),
    () => screen.getByRole('textbox'),
  ],
  [
    'at the button whose dialog was opened before the title was read out',
    () => ['Help', 'Close'].forEach(press),
    () => screen.getByRole('button', { name: 'Help' }),
  ],
])('on a new page, the screen reader starts %s', (_place, goOn, getPlace) => {
  jest.useFakeTimers();
  phone.isScreenReaderOn = true;
  render(<Page />, { wrapper: WindowView });
  goOn();
  act(() => jest.advanceTimersByTime(2000));
  expect(document.activeElement).toBe(getPlace());
  phone.isScreenReaderOn = false;
  jest.useRealTimers();
});
