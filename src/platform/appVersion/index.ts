import { version as ownVersion } from '../../../package.json';
import { getInstalledApp } from './installedApp';

/** The version by which the airline decides whether the app has to be updated, for example "2.1.1". */
export const getAppVersionName = () => getInstalledApp().name ?? ownVersion;

/** The number of the build, which is higher in each upload to the stores. */
export const getAppVersionCode = () => getInstalledApp().code ?? '0';

export const getAppVersion = () => `${getAppVersionName()}.${getAppVersionCode()}`;
