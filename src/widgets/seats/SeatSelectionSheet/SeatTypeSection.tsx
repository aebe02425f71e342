import { Text, View } from 'react-native';

import { HeadingText, LineIcon, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { SEAT_FARE_COLORS } from '../seatColors';
import type { SeatTypeDescription } from './seatTypes';
import { getStyles } from './styles';
import { Swatch } from './Swatch';

interface SeatTypeSectionProps extends SeatTypeDescription {
  isFirst: boolean;
}

export function SeatTypeSection({ seatFareType, title, benefits, isFirst }: SeatTypeSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <>
      <View style={[styles.section, !isFirst && styles.below]}>
        <View style={styles.line}>
          <Swatch color={SEAT_FARE_COLORS[seatFareType].fill} />
          <TextColumn width={110}>
            <HeadingText headingLevel="h3" title={localize(title)} style={styles.sectionTitle} />
          </TextColumn>
        </View>
      </View>
      <View style={[styles.section, styles.below]}>
        {benefits.map(({ text, label = text, hasFootnotes }) => (
          <View key={text} style={styles.benefit}>
            <LineIcon name="checkmark" size={16} lineHeight={styles.benefitText.lineHeight} />
            <Text aria-label={localize(label)} style={styles.benefitText}>
              {localize(text)}
              {hasFootnotes && '\u00a0¹\u00a0²'}
            </Text>
          </View>
        ))}
      </View>
    </>
  );
}
