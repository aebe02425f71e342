/** Parts of the app that are built but not released. */
export enum ReleaseToggle {
  Playground = 'playground',
}

export const toggles: Record<ReleaseToggle, boolean> = {
  [ReleaseToggle.Playground]: false,
};

export const useReleaseToggles = () => toggles;
