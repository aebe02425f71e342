import type { ReactNode } from 'react';

/** Which colours the time of day lends to things. */
export interface Air {
  /** What far things fade to. */
  haze: string;
  water: string;
}

/** Draws one thing that stands on the zero point. A landmark is some 100 high. */
type Drawing = (air: Air) => ReactNode;

export interface Scene {
  sky: SkyName;
  /** From back to front, each with the place that it stands on and its size. */
  things: (readonly [Drawing, x?: number, y?: number, size?: number])[];
}

export type SkyName = 'morning' | 'day' | 'evening' | 'night';
