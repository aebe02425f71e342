import { createContext, type ReactNode, useMemo, useState } from 'react';

/** How long an overlay takes to disappear. */
export const OVERLAY_EXIT_MS = 220;

export interface OverlayEntry {
  id: string;
  content: ReactNode;
  /** Drawn above ordinary overlays, even if those open later. */
  isOnTop: boolean;
  onBackKey?: () => void;
  /** Another screen covers the screen of this overlay. */
  isCovered: boolean;
  isLeaving: boolean;
}

/** Draws overlays above the screens. */
interface OverlayLayer {
  show(entry: Omit<OverlayEntry, 'isLeaving'>): void;
  /** The overlay disappears after its exit animation. */
  remove(id: string): void;
}

export const OverlayLayerContext = createContext<OverlayLayer | null>(null);

/** Whether an overlay covers the screens now. */
export const IsPageCoveredContext = createContext(false);

export function useOverlayLayer() {
  const [entries, setEntries] = useState<OverlayEntry[]>([]);

  const layer = useMemo<OverlayLayer>(
    () => ({
      show: entry =>
        setEntries(shown => {
          const next = { ...entry, isLeaving: false };
          const isKnown = shown.some(({ id }) => id === entry.id);
          return isKnown ? shown.map(old => (old.id === next.id ? next : old)) : [...shown, next];
        }),
      remove(id) {
        setEntries(shown =>
          shown.map(entry => (entry.id === id ? { ...entry, isLeaving: true } : entry)),
        );
        setTimeout(
          () => setEntries(shown => shown.filter(entry => entry.id !== id || !entry.isLeaving)),
          OVERLAY_EXIT_MS,
        );
      },
    }),
    [],
  );

  return { entries, layer };
}
