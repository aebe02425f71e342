import { withOpacity } from '@/model/utilities';

import { ColorPalette } from './colorPalette';

/** A soft shadow that starts in one colour at the view's edge and has faded out at the given distance. */
export interface Shadow {
  offset: readonly [x: number, y: number];
  startColor: string;
  distance?: number;
  /** The sides that show the shadow. All of them if left out. */
  sides?: Record<'top' | 'bottom' | 'start' | 'end', boolean>;
}

const sheetShadow = {
  offset: [0, 3],
  startColor: withOpacity('#657DB9', 0.1),
  distance: 10,
} as const;

export const Shadows = {
  elevation3BottomSheet: {
    ...sheetShadow,
    sides: { top: false, bottom: true, start: false, end: false },
  },
  elevation3SummaryCart: {
    ...sheetShadow,
    sides: { top: true, bottom: false, start: false, end: false },
  },
  elevation4Blue: { offset: [2, 4], startColor: withOpacity(ColorPalette.lightBlue800, 0.1) },
  elevation5: { offset: [0, 4], startColor: withOpacity('#606170', 0.16) },
} satisfies Record<string, Shadow>;
