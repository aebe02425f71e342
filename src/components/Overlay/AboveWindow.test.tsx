import { render } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Linking } from 'react-native';

import type { Links } from '@/platform/links';

import type * as AboveWindowOfPhone from './AboveWindow.ios';

const mockOpen = jest.fn();
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: (address: string) => mockOpen('inside', address),
}));
jest.mock('react-native-screens', () => ({
  FullWindowOverlay: ({ children }: PropsWithChildren) => children,
}));

const { links } = jest.requireActual<{ links: Links }>('@/platform/links/index.ts');
const { AboveWindow } = jest.requireActual<typeof AboveWindowOfPhone>('./AboveWindow.ios.tsx');

test('on an iPhone, a page opens outside the app while a dialog would cover it', async () => {
  jest.spyOn(Linking, 'openURL').mockImplementation(async address => mockOpen('outside', address));
  const { rerender, unmount } = render(<AboveWindow isCoveringApp>Dialog</AboveWindow>);
  await links.openInside('refund');
  rerender(<AboveWindow isCoveringApp={false}>Closing dialog</AboveWindow>);
  await links.openInside('terms');
  unmount();
  await links.openInside('help');
  expect(mockOpen.mock.calls).toEqual([
    ['outside', 'refund'],
    ['inside', 'terms'],
    ['inside', 'help'],
  ]);
});
