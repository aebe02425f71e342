import { render, screen } from '@testing-library/react';

import { WindowView } from '../Overlay';
import { InformativeDialog, type InformativeDialogProps } from './InformativeDialog';

const act = () => {};

test.each<[string, InformativeDialogProps, string[]]>([
  ['no button by default', {}, []],
  ['no button without a handler', { primaryButtonText: 'Pay' }, []],
  ['no button without a text', { onPrimaryButtonPress: act, primaryButtonText: '' }, []],
  [
    'the main button first',
    {
      secondaryButtonText: 'Later',
      onSecondaryButtonPress: act,
      primaryButtonText: 'Pay',
      onPrimaryButtonPress: act,
    },
    ['Pay', 'Later'],
  ],
])('a dialog shows %s', (_which, props, expected) => {
  render(<InformativeDialog titleText="Your seat" {...props} />, { wrapper: WindowView });
  screen.getByRole('dialog', { name: 'Your seat' });
  expect(screen.queryAllByRole('button').map(button => button.textContent)).toEqual(expected);
});

test('the back key presses a single button, but neither of two', () => {
  const close = jest.fn();
  const closeOnly = { primaryButtonText: 'Got it', onPrimaryButtonPress: close };
  const { rerender } = render(<InformativeDialog {...closeOnly} />, { wrapper: WindowView });
  expect(globalThis.brevanPhone?.pressBack()).toBe(true);
  expect(close).toHaveBeenCalledTimes(1);

  rerender(
    <InformativeDialog {...closeOnly} secondaryButtonText="Pay" onSecondaryButtonPress={close} />,
  );
  expect(globalThis.brevanPhone?.pressBack()).toBe(true);
  expect(close).toHaveBeenCalledTimes(1);
});
