import { Circle, Line } from 'react-native-svg';

export function Ring() {
  return <Circle cx={12} cy={12} r={9} />;
}

/** The ring filled to its outer edge, as the start of a path from which a sign is cut. */
export const DISC = 'M12 2.2 a9.8 9.8 0 0 1 0 19.6 a9.8 9.8 0 0 1 0 -19.6 Z';

/** As wide as the lines beside it, at every size. */
export function Dot({ x, y }: { x: number; y: number }) {
  return <Line x1={x} y1={y} x2={x} y2={y + 0.01} />;
}
