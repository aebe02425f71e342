import { type BoxShadowValue, View, type ViewProps, type ViewStyle } from 'react-native';

import type { Shadow } from '@/theme';

interface ShadowViewProps extends ViewProps {
  shadow: Shadow;
}

/** A view with a shadow that looks alike on every phone. The view needs a background. */
export function ShadowView({ shadow, style, ...rest }: ShadowViewProps) {
  const shadowStyle = styles.get(shadow) ?? { boxShadow: [toBoxShadow(shadow)] };
  styles.set(shadow, shadowStyle);
  return <View {...rest} style={[shadowStyle, style]} />;
}

const styles = new WeakMap<Shadow, ViewStyle>();

const ALL_SIDES = { top: true, bottom: true, start: true, end: true };

function toBoxShadow({
  offset,
  startColor,
  distance = 12,
  sides = ALL_SIDES,
}: Shadow): BoxShadowValue {
  const isAllRound = Object.values(sides).every(Boolean);
  return {
    // A shadow for some sides only is a little smaller than the view and is moved towards those sides. The view hides the rest of
    // it.
    offsetX: offset[0] + distance * (Number(sides.end) - Number(sides.start)),
    offsetY: offset[1] + distance * (Number(sides.bottom) - Number(sides.top)),
    spreadDistance: (isAllRound ? distance : -distance) / 4,
    blurRadius: distance,
    color: startColor,
  };
}
