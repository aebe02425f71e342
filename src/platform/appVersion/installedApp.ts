import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export interface InstalledApp {
  name?: string;
  code?: string;
}

/** The version of the installed app. Undefined where the phone does not provide it. */
export const getInstalledApp = (): InstalledApp => ({
  name: nativeApplicationVersion ?? undefined,
  code: nativeBuildVersion ?? undefined,
});
