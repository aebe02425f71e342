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
  /** Android's back key. It never reaches what stands behind; without this it does nothing. */
  onBackKey?: () => void;
  /** For errors, which must be read before anything else, and for running work, which nothing may lead away from. */
  isOnTop?: boolean;
}

/**
 * Draws its children over the whole window for as long as it is mounted. Nothing behind them can be touched, focused or
 * read. When another screen covers the one that it belongs to, it waits there with it. Of the contexts that a screen
 * gives, only the navigation's reach it.
 */
export function Overlay({ children, onBackKey, isOnTop = false }: OverlayProps) {
  const layer = use(OverlayLayerContext);
  const id = useId();
  const isCovered = !useIsScreenFocused();
  const content = useWithNavigation(children);

  // Before its contents are there, which may open it again.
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

/** The layer stands outside the navigation, but its contents still navigate from the screen that they belong to. */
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
