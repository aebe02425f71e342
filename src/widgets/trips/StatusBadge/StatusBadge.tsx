/*
 * Draws a flight status as a short text over a coloured background, which is either a rounded box
 * or a tag with a slanted left edge. The status and the language decide the title, shape and base
 * size, and the compact scale is then applied to that size. With a press handler the whole badge
 * becomes a button, and otherwise it is a plain view.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { CompactText, PressArea, useCompactScale } from '@/components';
import { useLocalization } from '@/localization';
import { FlightStatus } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { getStyles } from './styles';
import { getSvgBackgroundColor, useStatusBadge } from './useStatusBadge';

interface StatusBadgeProps {
  status: FlightStatus;
  onPress?: () => void;
}

/** Shows the status of a flight. */
export function StatusBadge({ status, onPress }: StatusBadgeProps) {
  const { localize } = useLocalization();
  const { title, width, height, isRoundedSvg } = useStatusBadge(status);
  const scale = useCompactScale();
  const styles = getStyles(useTheme());
  const label = localize('flightStatusBadge.accessibilityLabel', { status: title });
  // The width is fixed but the height is a minimum, so a title that wraps makes the badge taller.
  // At a scale of 1.5, a base size of 91 by 24 becomes 136.5 by at least 36.
  const size = [styles.badge, { width: width * scale, minHeight: height * scale }];

  const content = (
    <>
      <Shape color={getSvgBackgroundColor(status)} isRounded={isRoundedSvg} />
      <View style={!isRoundedSvg && styles.textContainer}>
        <CompactText
          aria-label={label}
          style={[styles.text, status === FlightStatus.Early && styles.earlyText]}
        >
          {title}
        </CompactText>
      </View>
    </>
  );
  return onPress ? (
    <PressArea label={label} onPress={onPress} hitSlop={10} style={size}>
      {content}
    </PressArea>
  ) : (
    <View style={size}>{content}</View>
  );
}

/**
 * The left edge slants inwards towards the bottom. The drawing is stretched to the badge without
 * keeping its proportions, so the slant gets flatter on a wider badge.
 */
const TAG_OUTLINE =
  'M0.600955 1.39552C0.316711 0.735456 0.800749 0 1.51941 0H99V24H14.2841C11.8877 24 9.72112 22.5741 8.77331 20.3731L0.600955 1.39552Z';

/** The background of the badge. It grows with the text. */
function Shape({ color, isRounded }: { color: string; isRounded: boolean }) {
  const { shape, rounded } = getStyles(useTheme());
  if (isRounded) return <View style={[shape, rounded, { backgroundColor: color }]} />;
  return (
    <View style={shape}>
      <Svg width="100%" height="100%" viewBox="0 0 91 24" preserveAspectRatio="none" aria-hidden>
        <Path d={TAG_OUTLINE} fill={color} />
      </Svg>
    </View>
  );
}
