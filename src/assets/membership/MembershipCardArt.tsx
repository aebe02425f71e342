import { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Joint } from '../mrBrevan/Joint';
import { useDrawingId } from '../useDrawingId';
import { Feather } from './Feather';
import type { Tier } from './tiers';

const ANGLES = [-2, -20, -38, -56, -74];

/**
 * A wing of five feathers. Each tier highlights one feather more than the tier below. There is room for texts at the top and at the
 * lower left.
 */
export function MembershipCardArt({ tier }: { tier: Tier }) {
  const id = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0.2" stopColor={tier.color} />
          <Stop offset="1" stopColor={tier.shade} />
        </LinearGradient>
      </Defs>
      <Rect width={350} height={220} fill={`url(#${id})`} />
      <Path d="M0 150 C90 90 170 200 350 96 V220 H0 Z" fill={ColorPalette.white} opacity={0.06} />
      {ANGLES.map((angle, index) => (
        <Joint key={angle} x={324} y={244} angle={angle}>
          <G opacity={index < tier.feathers ? 1 : 0.16}>
            <Feather color={tier.feather} shade={tier.shade} />
          </G>
        </Joint>
      ))}
    </G>
  );
}
