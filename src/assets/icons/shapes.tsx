import { Circle, Line } from 'react-native-svg';

export function Ring() {
  return <Circle cx={12} cy={12} r={9} />;
}

/** The path of a disc as large as `Ring`. Add the path of a sign to cut the sign out of it. */
export const DISC = 'M12 2.2 a9.8 9.8 0 0 1 0 19.6 a9.8 9.8 0 0 1 0 -19.6 Z';

/** A dot as wide as the lines beside it, at every size of the icon. */
export function Dot({ x, y }: { x: number; y: number }) {
  return <Line x1={x} y1={y} x2={x} y2={y + 0.01} />;
}
