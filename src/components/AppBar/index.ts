export { AppBar, type AppBarProps } from './AppBar';
export { type AppBarActions, AppBarActionsContext } from './AppBarActions';
export { AppBarIconButton } from './AppBarIconButton';
export type { AppBarIcon, AppBarMode } from './icons';
export { ScreenStatusBar, useStatusBarKey } from './ScreenStatusBar';
export { APP_BAR_HEIGHT } from './styles';
