import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export interface InstalledApp {
  name?: string;
  code?: string;
}

/** What the phone says about it. It may not know. */
export const getInstalledApp = (): InstalledApp => ({
  name: nativeApplicationVersion ?? undefined,
  code: nativeBuildVersion ?? undefined,
});
