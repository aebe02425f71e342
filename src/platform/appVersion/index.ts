import { version as ownVersion } from '../../../package.json';
import { getInstalledApp } from './installedApp';

/** The version that the airline's rules speak of, for example "2.1.1". */
export const getAppVersionName = () => getInstalledApp().name ?? ownVersion;

/** Counts the builds that were given to the stores. */
export const getAppVersionCode = () => getInstalledApp().code ?? '0';

export const getAppVersion = () => `${getAppVersionName()}.${getAppVersionCode()}`;
