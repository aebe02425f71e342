import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ColorPalette, useTheme } from '@/theme';

import { AppBarIconButton } from './AppBarIconButton';
import type { AppBarIcon, AppBarMode } from './icons';
import { ScreenStatusBar, useStatusBarKey } from './ScreenStatusBar';
import { type AppBarSizeVariant, getStyles, type IconsAlignment } from './styles';
import { type AppBarIconsProps, useAppBar } from './useAppBar';

export interface AppBarProps extends AppBarIconsProps {
  sizeVariant?: AppBarSizeVariant;
  mode?: AppBarMode;
  backgroundColor?: string;
  /** For a bar inside the scroll view of a page. The page must then leave room for the phone's status bar. */
  isHeaderScrollable?: boolean;
  ignoreStatusBarStyle?: boolean;
  iconsAlignment?: IconsAlignment;
  /** The title. */
  children?: ReactNode;
}

export function AppBar(props: AppBarProps) {
  const theme = useTheme();
  const { sizeVariant = 'Default', mode = theme.scheme } = props;
  const { leftIcons, rightIcons, showLeftIcons, showRightIcons } = useAppBar(props);
  const statusBarKey = useStatusBarKey();
  const insets = useSafeAreaInsets();
  const hasIcons = showLeftIcons || showRightIcons;
  const styles = getStyles(
    theme,
    sizeVariant,
    hasIcons ? (props.iconsAlignment ?? 'space-between') : 'center',
    props.isHeaderScrollable ? 0 : insets.top,
  );
  return (
    <>
      <ScreenStatusBar key={statusBarKey} mode={props.ignoreStatusBarStyle ? undefined : mode} />
      <View
        style={[styles.bar, { backgroundColor: props.backgroundColor ?? ColorPalette.transparent }]}
      >
        {showLeftIcons && <Icons icons={leftIcons} mode={mode} style={styles.icons} />}
        {props.children}
        {showRightIcons && <Icons icons={rightIcons} mode={mode} style={styles.icons} />}
      </View>
    </>
  );
}

interface IconsProps {
  icons: AppBarIcon[];
  mode: AppBarMode;
  style: ReturnType<typeof getStyles>['icons'];
}

function Icons({ icons, mode, style }: IconsProps) {
  return (
    <View style={style}>
      {icons.map((icon, place) => (
        <AppBarIconButton key={place} {...icon} mode={icon.mode ?? mode} />
      ))}
    </View>
  );
}
