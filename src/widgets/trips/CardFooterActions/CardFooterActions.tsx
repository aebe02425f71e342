import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Icon } from '@/assets';
import { CompactText, PressArea, useCompactScale } from '@/components';
import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { getStyles } from './styles';

interface CardFooterActionsProps {
  /** Leave this out if the whole card is pressable, or if there is nothing to press. */
  onPress?: () => void;
  /** Draws a white tab that reaches into the footer, instead of a line with a notch. */
  oversized?: boolean;
}

/** The lower edge of a card's upper part, with "Flight details" in the middle. */
export function CardFooterActions({ onPress, oversized = false }: CardFooterActionsProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const text = localize('flightCard.flightDetailsAction');
  const action = (
    <>
      <CompactText style={styles.text}>{text}</CompactText>
      <Icon name="chevron_small_right" size={8} />
    </>
  );
  const actionStyle = [styles.action, oversized && styles.oversizedAction];
  return (
    <View>
      <Edge {...(oversized ? TAB : NOTCHED_LINE)} />
      <View style={styles.layer}>
        {onPress ? (
          <PressArea label={text} onPress={onPress} hitSlop={10} style={actionStyle}>
            {action}
          </PressArea>
        ) : (
          <View style={actionStyle}>{action}</View>
        )}
      </View>
    </View>
  );
}

interface EdgeProps {
  height: number;
  /** The part of the drawing with the notch. The line continues on both sides, so that it is long enough for any card. */
  viewBox: string;
  outline: string;
  fill: string;
  stroke: string;
}

const NOTCHED_LINE: EdgeProps = {
  height: 18,
  viewBox: '105 1 130 17',
  outline:
    'M-1000 1H109.908C112.631 1 115.106 2.57876 116.255 5.04742L119.125 11.218C120.766 14.7446 124.303 17 128.192 17H211.211C215.088 17 218.615 14.7593 220.263 11.2502L223.186 5.02487C224.339 2.56846 226.808 1 229.522 1H1340',
  fill: ColorPalette.transparent,
  stroke: ColorPalette.darkBlue100,
};

const TAB: EdgeProps = {
  height: 30,
  viewBox: '106 0 131 30',
  outline:
    'M117.777 24.5H224.937C228.497 24.5 231.789 22.6072 233.58 19.5303L237.975 11.9788C239.229 9.82494 241.533 8.5 244.025 8.5H1340V0H-1000V8.5H98.7296C101.232 8.5 103.544 9.83556 104.794 12.0031L109.114 19.4955C110.9 22.5921 114.202 24.5 117.777 24.5Z',
  fill: ColorPalette.white,
  stroke: ColorPalette.white,
};

/** As wide as the card. The notch grows with the text in it. */
function Edge({ height, viewBox, outline, fill, stroke }: EdgeProps) {
  return (
    <Svg
      width="100%"
      height={height * useCompactScale()}
      viewBox={viewBox}
      preserveAspectRatio="xMidYMin meet"
      aria-hidden
    >
      <Path d={outline} fill={fill} stroke={stroke} strokeWidth={0.5} />
    </Svg>
  );
}
