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
export type GivenIcons = readonly Partial<AppBarIcon>[] | null;

/**
 * Each given icon changes the bar's own icon at the same place, and what it leaves out stays. Where the bar has none, a
 * complete given one is added, except at the first place.
 */
export function combineIcons(
  own: readonly (AppBarIcon | undefined)[],
  given: GivenIcons = [],
): AppBarIcon[] {
  if (given === null) return [];
  const length = Math.max(own.length, given.length);
  return Array.from({ length }, (_, place) => {
    const [ownIcon, givenIcon] = [own[place], given[place]];
    if (ownIcon) return { ...ownIcon, ...givenIcon };
    return place > 0 && isComplete(givenIcon) ? givenIcon : undefined;
  }).filter(icon => icon !== undefined);
}

const isComplete = (icon: Partial<AppBarIcon> | undefined): icon is AppBarIcon =>
  icon?.icon !== undefined && icon.localizableAccessibilityLabelKey !== undefined;
