import { version as ownVersion } from '../../../package.json';
import { getInstalledApp } from './installedApp';

/** For example "2.1.1". The airline checks this version to decide whether the traveller must update the app. */
export const getAppVersionName = () => getInstalledApp().name ?? ownVersion;

/** The number of the build, which is higher in each upload to the stores. */
export const getAppVersionCode = () => getInstalledApp().code ?? '0';

export const getAppVersion = () => `${getAppVersionName()}.${getAppVersionCode()}`;
