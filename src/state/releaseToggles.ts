import { settings } from '@/platform/settings';

/** Parts of the app that are built but not released. */
export enum ReleaseToggle {
  Playground = 'playground',
}

export const toggles: Record<ReleaseToggle, boolean> = {
  [ReleaseToggle.Playground]: settings.playground === 'on',
};

/** Whether a part of the app is released. Parts that are not in `toggles` are not released. */
export const isReleased = (name: string): boolean =>
  Object.entries(toggles).some(([toggle, isOn]) => toggle === name && isOn);
