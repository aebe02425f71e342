import type { ComponentType } from 'react';

import type { NavigationIdentifier } from './navigationIdentifier';

/**
 * The screen of each route, as a function: the bundler loads a screen's module where its name is used, so when the route
 * first opens.
 */
export type FlowScreens = Partial<Record<NavigationIdentifier, () => ComponentType>>;
