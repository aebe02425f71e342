import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect } from 'react';

import { keyboard } from '@/platform/keyboard';

import { OverlayLayerContext } from './layer';
import { OverlayFrame } from './OverlayFrame';
import { useIsScreenFocused } from './useIsScreenFocused';

interface OverlayProps {
  children: ReactNode;
  /** Handles the back key, which is Escape in the browser. Without a handler, the key does nothing. */
  onBackKey?: () => void;
  /**
   * Keeps the overlay above ordinary ones. For errors, which must be read first, and for loading pages, which must not be left.
   */
  isOnTop?: boolean;
}

/**
 * Draws its children over the whole window while it is mounted. Nothing behind them can be touched, focused or read. If another
 * screen covers the screen of the overlay, the overlay is hidden, too. The children can use the navigation of the screen, but
 * none of its other React contexts.
 */
export function Overlay({ children, onBackKey, isOnTop = false }: OverlayProps) {
  const layer = use(OverlayLayerContext);
  const id = useId();
  const isCovered = !useIsScreenFocused();
  const content = useWithNavigation(children);

  // Close the keyboard before the children are mounted, because one of them may open it again.
  useLayoutEffect(() => keyboard.dismiss(), []);
  useLayoutEffect(() => {
    layer?.show({ id, content, onBackKey, isOnTop, isCovered });
  }, [layer, id, content, onBackKey, isOnTop, isCovered]);
  useLayoutEffect(() => () => layer?.remove(id), [layer, id]);

  if (layer) return null;
  return (
    <OverlayFrame onBackKey={onBackKey} isCovered={isCovered} isLeaving={false} isInFront>
      {children}
    </OverlayFrame>
  );
}

/** Overlays are drawn outside the navigator. This lets their children navigate from the screen that they belong to. */
function useWithNavigation(children: ReactNode): ReactNode {
  const root = use(NavigationContainerRefContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return (
    <NavigationContainerRefContext value={root}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    </NavigationContainerRefContext>
  );
}
