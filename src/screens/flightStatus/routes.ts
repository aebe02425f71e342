import type { FlowScreens } from '@/state';

export const flightStatusScreens: FlowScreens = {};
