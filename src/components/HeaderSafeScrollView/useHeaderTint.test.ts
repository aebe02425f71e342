import { renderHook } from '@testing-library/react';
import { act } from 'react';

import { ColorPalette } from '@/theme';

import { useHeaderTint } from './useHeaderTint';

const { transparent, grey50, darkBlue900 } = ColorPalette;

test.each([
  ['without a fixed colour', transparent, [transparent, 'dark'], [grey50, 'light']],
  ['with a fixed colour', darkBlue900, [darkBlue900, 'dark'], [darkBlue900, 'dark']],
  ['that has the scrolled colour from the start', grey50, [grey50, 'light'], [grey50, 'light']],
])('a header %s stays readable while the page scrolls', (_which, fixedColor, top, scrolled) => {
  const { result } = renderHook(() =>
    useHeaderTint({ scrolledColor: grey50, fixedColor, requestedMode: 'dark' }),
  );
  const look = () => [result.current.headerColor, result.current.mode];
  expect(look()).toEqual(top);
  act(() => result.current.onScroll(1));
  expect(look()).toEqual(scrolled);
  act(() => result.current.onScroll(-5)); // pulled beyond the top
  expect(look()).toEqual(top);
});
