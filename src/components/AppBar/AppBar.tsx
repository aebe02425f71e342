import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ColorPalette, useTheme } from '@/theme';

import { AppBarIconButton } from './AppBarIconButton';
import type { AppBarIcon, AppBarIconVariant, AppBarMode, GivenIcons } from './icons';
import { ScreenStatusBar } from './ScreenStatusBar';
import { type AppBarSizeVariant, getStyles, type IconsAlignment } from './styles';
import { useAppBar } from './useAppBar';

export interface AppBarProps {
  iconVariant?: AppBarIconVariant;
  sizeVariant?: AppBarSizeVariant;
  mode?: AppBarMode;
  backgroundColor?: string;
  showNotificationsBadge?: boolean;
  /** The bar scrolls with the page, which keeps clear of the phone's status bar itself. */
  isHeaderScrollable?: boolean;
  ignoreStatusBarStyle?: boolean;
  leftIcons?: GivenIcons;
  rightIcons?: GivenIcons;
  disableIcons?: boolean;
  /** What a press does while the icons are disabled. */
  onDisableIcons?: () => void;
  /** For a bar without an arrow: otherwise Android's back key does what the arrow does. */
  onBackKey?: () => void;
  iconsAlignment?: IconsAlignment;
  /** The title. */
  children?: ReactNode;
}

export function AppBar(props: AppBarProps) {
  const theme = useTheme();
  const { iconVariant = 'Home', sizeVariant = 'Default', mode = theme.scheme } = props;
  const { statusBarKey, leftIcons, rightIcons, showLeftIcons, showRightIcons } = useAppBar(
    iconVariant,
    mode,
    props.showNotificationsBadge,
    props.leftIcons,
    props.rightIcons,
    props.disableIcons,
    props.onDisableIcons,
    props.onBackKey,
  );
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
        {showLeftIcons && <Icons icons={leftIcons} style={styles.icons} />}
        {props.children}
        {showRightIcons && <Icons icons={rightIcons} style={styles.icons} />}
      </View>
    </>
  );
}

interface IconsProps {
  icons: AppBarIcon[];
  style: ReturnType<typeof getStyles>['icons'];
}

function Icons({ icons, style }: IconsProps) {
  return (
    <View style={style}>
      {icons.map((icon, place) => (
        <AppBarIconButton key={place} {...icon} />
      ))}
    </View>
  );
}
