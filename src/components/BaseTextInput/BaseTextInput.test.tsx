import { fireEvent, render, screen } from '@testing-library/react';

import { NumericInput } from '../NumericInput';

test.each([
  // What the field shows, what an edit makes of it, and the flight number that is left.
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
])('a flight number shown as "%s" and edited to "%s" is %s', (shown, edited, number) => {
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
