import type { ComponentType } from 'react';

import { PlaceholderScreen } from '@/screens/placeholder';
import type { NavigationIdentifier } from '@/state';

/**
 * The screen of each route. Its module is loaded when the route first opens: the bundler puts the import where the name
 * is used, here inside the function.
 */
const SCREENS: Partial<Record<NavigationIdentifier, () => ComponentType>> = {};

export const getScreen = (route: NavigationIdentifier): (() => ComponentType) =>
  SCREENS[route] ?? (() => PlaceholderScreen);
