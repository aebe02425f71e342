import type { IconName } from '@/assets';
import type { Theme } from '@/theme';

export type AppBarMode = Theme['scheme'];

export type AppBarIconVariant =
  'Home' | 'NotificationsOnly' | 'BackClose' | 'BackInfo' | 'BackQuestion' | 'NoIcons';

export interface AppBarIcon {
  icon: IconName;
  onPress?: () => void;
  localizableAccessibilityLabelKey: string;
  mode?: AppBarMode;
  /** False leaves the icon its own colours. */
  applyTint?: boolean;
  small?: boolean;
  isLink?: boolean;
}

/** Null keeps an empty place, so that the title stays in the middle. */
export type CustomIcons = readonly Partial<AppBarIcon>[] | null;

/**
 * Each given icon changes the bar's own icon at the same place, and what it leaves out stays. Where the bar has none, a
 * complete given one is added, except at the first place.
 */
export function combineIcons(
  defaultIcons: readonly (AppBarIcon | undefined)[],
  customIcons: CustomIcons = [],
): AppBarIcon[] {
  if (customIcons === null) return [];
  const length = Math.max(defaultIcons.length, customIcons.length);
  return Array.from({ length }, (_, place) => {
    const [defaultIcon, customIcon] = [defaultIcons[place], customIcons[place]];
    if (defaultIcon) return { ...defaultIcon, ...customIcon };
    return place > 0 && isComplete(customIcon) ? customIcon : undefined;
  }).filter(icon => icon !== undefined);
}

const isComplete = (icon: Partial<AppBarIcon> | undefined): icon is AppBarIcon =>
  icon?.icon !== undefined && icon.localizableAccessibilityLabelKey !== undefined;
