import type { ReactElement } from 'react';

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** `frame` is what shows of the drawing, in its own units; `height` is the picture's natural height in points. */
export function framed(drawing: ReactElement, frame: Frame, height = frame.height) {
  return {
    drawing,
    viewBox: `${frame.x} ${frame.y} ${frame.width} ${frame.height}`,
    width: (height * frame.width) / frame.height,
    height,
  };
}
