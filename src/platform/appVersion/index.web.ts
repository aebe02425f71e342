import { phone } from '../phone.web';
import type { AppVersion } from './index';

export const readAppVersion = (): AppVersion => phone.version;
