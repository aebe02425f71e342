import { phone } from '../phone.web';
import type { Clock } from './index';

export const clock: Clock = { now: () => new Date(Date.now() + phone.clockAheadMs) };
