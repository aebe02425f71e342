import { lazy, Suspense } from 'react';

import { CacheProvider } from '@/cache';
import { WindowView } from '@/components';
import { StateProvider, useReleaseToggles } from '@/state';
import { ThemeProvider, useAppFonts } from '@/theme';

import { FirstPage } from './FirstPage';
import { openToggles } from './openToggles';

openToggles();

const PlaygroundPage = lazy(() => import('./PlaygroundPage'));

export function App() {
  const areFontsReady = useAppFonts();
  const { playground } = useReleaseToggles();
  if (!areFontsReady) return null;
  return (
    <ThemeProvider>
      <CacheProvider>
        <StateProvider>
          <WindowView>
            <Suspense>{playground ? <PlaygroundPage /> : <FirstPage />}</Suspense>
          </WindowView>
        </StateProvider>
      </CacheProvider>
    </ThemeProvider>
  );
}
