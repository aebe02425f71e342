import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that is shown while the app starts. In a browser, there is none, and these functions do nothing. */
export const splashScreen = {
  /** Keeps the picture until `hide` is called. Without this call, it disappears when the app first draws something. */
  keep: preventAutoHideAsync,
  hide,
};
