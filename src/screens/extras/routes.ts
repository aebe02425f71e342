import type { FlowScreens } from '@/state';

export const extrasScreens: FlowScreens = {};
