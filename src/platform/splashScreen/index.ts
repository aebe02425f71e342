import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that stands while the app starts. A browser has none, and the package knows it. */
export const splashScreen = {
  /** Keeps it until `hide`, instead of until the first drawing. */
  keep: preventAutoHideAsync,
  hide,
};
