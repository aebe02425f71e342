import { createContext, useContext, type ReactNode } from 'react';

import { baseTheme, darkTheme, type Theme } from './theme';

const ThemeContext = createContext<Theme>(baseTheme);

interface ThemeProviderProps {
  theme?: string;
  children: ReactNode;
}

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return <ThemeContext value={theme === 'dark' ? darkTheme : baseTheme}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  return useContext(ThemeContext);
}
