import type { ReactNode } from 'react';

/** The colours of things that depend on the time of day. */
export interface Air {
  /** The colour of distant things. */
  haze: string;
  water: string;
}

/** Draws one thing, which stands on the zero point. A landmark is about 100 high. */
type Drawing = (air: Air) => ReactNode;

export interface Scene {
  sky: SkyName;
  /** From back to front, each with its position and its size. */
  things: (readonly [Drawing, x?: number, y?: number, size?: number])[];
}

export type SkyName = 'morning' | 'day' | 'evening' | 'night';
