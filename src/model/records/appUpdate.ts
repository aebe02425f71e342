export interface AppUpdate {
  /** The installed version may no longer be used. */
  forceUpdate: boolean;
}
