import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

interface JointProps {
  x: number;
  y: number;
  /** Clockwise, in degrees. */
  angle?: number;
  children: ReactNode;
}

/** Attaches a part to another one. Its children are drawn around their own zero point, and turn about it. */
export function Joint({ x, y, angle = 0, children }: JointProps) {
  return <G transform={`translate(${x}, ${y}) rotate(${angle})`}>{children}</G>;
}
