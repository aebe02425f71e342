export interface AppUpdate {
  /** The airline no longer accepts the installed version. */
  forceUpdate: boolean;
}
