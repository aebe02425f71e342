import { type BoxShadowValue, View, type ViewProps } from 'react-native';

import type { Shadow } from '@/theme';

interface ShadowViewProps extends ViewProps {
  shadow: Shadow;
}

/** A view with a shadow that looks alike on every phone. It needs a background of its own, which the shadow follows. */
export function ShadowView({ shadow, style, ...rest }: ShadowViewProps) {
  return <View {...rest} style={[{ boxShadow: [toBoxShadow(shadow)] }, style]} />;
}

const ALL_ROUND = { top: true, bottom: true, start: true, end: true };

function toBoxShadow({
  offset,
  startColor,
  distance = 12,
  sides = ALL_ROUND,
}: Shadow): BoxShadowValue {
  const reach = distance / 2;
  const isAllRound = Object.values(sides).every(Boolean);
  return {
    // A shadow for some sides has the view's own size and is pushed out there, so that the others hide it.
    offsetX: offset[0] + reach * (Number(sides.end) - Number(sides.start)),
    offsetY: offset[1] + reach * (Number(sides.bottom) - Number(sides.top)),
    spreadDistance: isAllRound ? reach : 0,
    blurRadius: reach,
    color: startColor,
  };
}
