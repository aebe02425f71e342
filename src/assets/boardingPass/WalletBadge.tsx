import { G, Path, Rect, Text } from 'react-native-svg';

import { ColorPalette, FontFamily } from '@/theme';

interface WalletBadgeProps {
  action: string;
  wallet: string;
}

/**
 * A wallet with three cards, and a text that says what the button does. 124 by 40. The button around it has the label for screen
 * readers.
 */
export function WalletBadge({ action, wallet }: WalletBadgeProps) {
  const text = { x: 41, fill: ColorPalette.white, fontFamily: FontFamily.Medium };
  return (
    <G>
      <Rect
        x={0.5}
        y={0.5}
        width={123}
        height={39}
        rx={8}
        fill={ColorPalette.black}
        stroke={ColorPalette.grey500}
      />
      <Rect x={11} y={10} width={22} height={12} rx={2} fill={ColorPalette.lightBlue200} />
      <Rect x={11} y={13} width={22} height={12} rx={2} fill={ColorPalette.yellow600} />
      <Rect x={11} y={16} width={22} height={12} rx={2} fill={ColorPalette.green300} />
      <Path
        d="M9 19 H17 A5 4 0 0 0 27 19 H35 V28 A3 3 0 0 1 32 31 H12 A3 3 0 0 1 9 28 Z"
        fill={ColorPalette.grey100}
      />
      <Text {...text} y={16} fontSize={9}>
        {/* The space separates the two lines wherever they are read as one text. */}
        {`${action} `}
      </Text>
      <Text {...text} y={29} fontSize={12}>
        {wallet}
      </Text>
    </G>
  );
}
