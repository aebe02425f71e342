import { phone } from '../phone.web';
import type { OperatingSystem } from './index';

export const operatingSystem: OperatingSystem = phone.operatingSystem;
