import type { ReactElement } from 'react';

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * `frame` is the visible part of the drawing, in the drawing's units. `height` is the natural height of the picture in points.
 */
export function framed(drawing: ReactElement, frame: Frame, height = frame.height) {
  return {
    drawing,
    viewBox: `${frame.x} ${frame.y} ${frame.width} ${frame.height}`,
    width: (height * frame.width) / frame.height,
    height,
  };
}
