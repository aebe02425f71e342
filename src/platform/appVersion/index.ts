import { version as ownVersion } from '../../../package.json';
import { installedApp } from './installedApp';

/** The version that the airline's rules speak of, for example "2.1.1". */
export const getAppVersionName = () => installedApp().name ?? ownVersion;

/** Counts the builds that were given to the stores. */
export const getAppVersionCode = () => installedApp().code ?? '0';

export const getAppVersion = () => `${getAppVersionName()}.${getAppVersionCode()}`;
