import type { ComponentType } from 'react';

import type { tabRoutes } from './flows/tabRoutes';
import type { NavigationIdentifier } from './navigationIdentifier';

/** Every route but the tabs themselves, which hold screens. */
export type ScreenRoute = Exclude<NavigationIdentifier, (typeof tabRoutes)[keyof typeof tabRoutes]>;

/**
 * The screen of each route, as a function: the bundler loads a screen's module where its name is used, so when the route
 * first opens.
 */
export type FlowScreens = Partial<Record<ScreenRoute, () => ComponentType>>;
