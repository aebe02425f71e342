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
  /** False keeps the icon's own colours. */
  applyTint?: boolean;
  small?: boolean;
  isLink?: boolean;
}

/** Null shows no icons but keeps their space, so that the title stays in the middle. */
export type CustomIcons = readonly Partial<AppBarIcon>[] | null;

/**
 * Each custom icon overrides the given properties of the default icon at its position. If there is no default icon there, the
 * custom icon is added, but only if it is complete and not the first one.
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
