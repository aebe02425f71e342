import { G, Path, Text } from 'react-native-svg';

import { ColorPalette, FontFamily } from '@/theme';

/** The mark of passengers for whom the United States shorten the security check. 63 by 18, for a dark background. */
export function PreCheckMark() {
  const text = { y: 14, fill: ColorPalette.white, fontSize: 13 };
  return (
    <G>
      <Text {...text} x={0} fontFamily={FontFamily.Bold}>
        TSA
      </Text>
      <Text {...text} x={27} fontFamily={FontFamily.Italic}>
        Pre
      </Text>
      <Path
        d="M50 9 L54 14 L62 3"
        fill="none"
        stroke={ColorPalette.green300}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
