import { phone } from '../phone.web';
import type { Clock } from '.';

export const clock: Clock = { now: () => new Date(Date.now() + phone.clockAheadMs) };
