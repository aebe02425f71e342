import { G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { getLetteringWidth, Lettering } from '../brand/Lettering';
import { Joint } from '../mrBrevan/Joint';
import { Feather } from './Feather';
import type { Tier } from './tiers';

const NAME_SCALE = 0.2;

export const getBadgeWidth = (tier: Tier) => 48 + getLetteringWidth(tier.name) * NAME_SCALE;

/**
 * A pill with the feather and the name of the tier, 32 high. It is white, so that it is visible on the landscape of any season.
 */
export function TierBadge({ tier }: { tier: Tier }) {
  return (
    <G>
      <Rect width={getBadgeWidth(tier)} height={32} rx={16} fill={ColorPalette.white} />
      <Rect x={3} y={3} width={26} height={26} rx={13} fill={tier.color} />
      <Joint x={11} y={25} angle={28}>
        <G transform="scale(0.125)">
          <Feather color={tier.feather} shade={tier.shade} />
        </G>
      </Joint>
      <G transform={`translate(36, 7.5) scale(${NAME_SCALE})`}>
        <Lettering text={tier.name} color={tier.color} />
      </G>
    </G>
  );
}

/** A badge of 70 by 60, with room for two short lines of text above the star. */
export function WayfarerBadge() {
  return (
    <G>
      <Path
        d="M10 2 H60 A8 8 0 0 1 68 10 V30 C68 46 52 54 35 58 C18 54 2 46 2 30 V10 A8 8 0 0 1 10 2 Z"
        fill={ColorPalette.darkBlue900}
        fillOpacity={0.35}
        stroke={ColorPalette.yellow600}
        strokeWidth={2}
      />
      <Path
        d="M35 37 L37 43 L43 45 L37 47 L35 53 L33 47 L27 45 L33 43 Z"
        fill={ColorPalette.yellow600}
      />
    </G>
  );
}
