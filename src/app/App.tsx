import { CacheProvider } from '@/cache';
import { StateProvider } from '@/state';
import { ThemeProvider, useAppFonts } from '@/theme';

import { FirstPage } from './FirstPage';

export function App() {
  const areFontsReady = useAppFonts();
  if (!areFontsReady) return null;
  return (
    <ThemeProvider>
      <CacheProvider>
        <StateProvider>
          <FirstPage />
        </StateProvider>
      </CacheProvider>
    </ThemeProvider>
  );
}
