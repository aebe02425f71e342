import type { FlowScreens } from '@/state';

export const changeFlightScreens: FlowScreens = {};
