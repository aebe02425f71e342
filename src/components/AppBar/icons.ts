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
 * The given icons lie over the bar's own, one by one; what they do not say stays. The first needs an own one to lie over,
 * the others can stand by themselves.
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
