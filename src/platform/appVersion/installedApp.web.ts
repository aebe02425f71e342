import { phone } from '../phone.web';
import type { InstalledApp } from './installedApp';

export const installedApp = (): InstalledApp => phone.version;
