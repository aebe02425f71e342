import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

/** What the phone says about the installed app. It may not know. */
export interface AppVersion {
  name?: string;
  code?: string;
}

export const readAppVersion = (): AppVersion => ({
  name: nativeApplicationVersion ?? undefined,
  code: nativeBuildVersion ?? undefined,
});
