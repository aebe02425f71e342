import { phone } from '../phone.web';
import type { InstalledApp } from './installedApp';

export const getInstalledApp = (): InstalledApp => phone.version;
