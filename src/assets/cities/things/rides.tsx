import { Circle, G, Path } from 'react-native-svg';

import { paint } from './paint';
import { discs } from './plants';

export function BigWheel() {
  const spokes = [0, 30, 60, 90, 120, 150].map(angle => {
    const [x, y] = [Math.cos((angle * Math.PI) / 180) * 38, Math.sin((angle * Math.PI) / 180) * 38];
    return { x, y };
  });
  return (
    <G>
      <Path d="M-20 0 L0 -52 L20 0" fill="none" stroke={paint.ink} strokeWidth={3} />
      <Path
        d={spokes.map(({ x, y }) => `M${-x} ${-52 - y} L${x} ${-52 + y}`).join('')}
        stroke={paint.white}
        strokeWidth={1.4}
      />
      <Circle cx={0} cy={-52} r={38} fill="none" stroke={paint.white} strokeWidth={3} />
      <Path
        d={discs(
          ...spokes.flatMap(({ x, y }): [number, number, number][] => [
            [x, -52 + y, 4.5],
            [-x, -52 - y, 4.5],
          ]),
        )}
        fill={paint.red}
      />
      <Circle cx={0} cy={-52} r={5} fill={paint.gold} />
    </G>
  );
}
