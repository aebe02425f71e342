import type { ComponentType } from 'react';

import type { tabRoutes } from './flows/tabRoutes';
import type { NavigationIdentifier } from './navigationIdentifier';

/** Every route except the tabs, which only contain screens. */
export type ScreenRoute = Exclude<NavigationIdentifier, (typeof tabRoutes)[keyof typeof tabRoutes]>;

/** The screen of each route. It is behind a function, so that the screen's module is loaded only when the route first opens. */
export type FlowScreens = Partial<Record<ScreenRoute, () => ComponentType>>;
