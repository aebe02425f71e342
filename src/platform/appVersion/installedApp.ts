import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export interface InstalledApp {
  name?: string;
  code?: string;
}

/** The version of the installed app. Fields that the phone does not provide are undefined. */
export const getInstalledApp = (): InstalledApp => ({
  name: nativeApplicationVersion ?? undefined,
  code: nativeBuildVersion ?? undefined,
});
