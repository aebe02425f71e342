/**
 * Names the one modal of the settings page, shown during a save.
 */
export enum SettingsModal {
  Loading,
}
