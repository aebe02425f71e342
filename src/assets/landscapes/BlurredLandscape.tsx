import { Defs, Ellipse, G, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';

import type { SeasonName } from '../mrBrevan/seasons';
import { useDrawingId } from '../useDrawingId';
import { SUN, TREES } from './Landscape';
import { looks } from './looks';
import { Mist } from './Mist';

/** The same country out of focus, drawn in soft colours: a real blur costs a phone far more. */
export function BlurredLandscape({ season, height }: { season: SeasonName; height: number }) {
  const { sky, sun, farHills, nearHills, trees } = looks[season];
  const id = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient
          id={`air${id}`}
          gradientUnits="userSpaceOnUse"
          x1={0}
          y1={0}
          x2={0}
          y2={580}
        >
          <Stop offset="0" stopColor={sky[0]} />
          <Stop offset="0.32" stopColor={sky[1]} />
          <Stop offset="0.56" stopColor={sky[2]} />
          <Stop offset="0.66" stopColor={farHills} />
          <Stop offset="0.76" stopColor={nearHills} />
        </LinearGradient>
        <Glow id={`sun${id}`} color={sun} />
        <Glow id={`trees${id}`} color={trees.crown} />
      </Defs>
      <Rect width={390} height={height} fill={`url(#air${id})`} />
      <Ellipse cx={SUN.x} cy={SUN.y} rx={64} ry={64} fill={`url(#sun${id})`} />
      {TREES.map(({ x, y, size }) => (
        <Ellipse
          key={x}
          cx={x}
          cy={y - 36 * size}
          rx={38 * size}
          ry={52 * size}
          fill={`url(#trees${id})`}
        />
      ))}
      <Mist from={450} to={height} />
    </G>
  );
}

function Glow({ id, color }: { id: string; color: string }) {
  return (
    <RadialGradient id={id}>
      <Stop offset="0" stopColor={color} />
      <Stop offset="0.4" stopColor={color} stopOpacity="0.8" />
      <Stop offset="1" stopColor={color} stopOpacity="0" />
    </RadialGradient>
  );
}
