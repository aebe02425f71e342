import { View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText, PressArea, TextColumn } from '@/components';
import { localize } from '@/localization';
import type { LowestFare } from '@/model/records';
import { ColorPalette, useTheme } from '@/theme';

import { formatFare } from '../../fares/FareCard';
import { getStyles } from './styles';

interface FareTileProps {
  title: string;
  fare: LowestFare;
  color: string;
  onPress: () => void;
}

/** One fare category of a flight: its lowest price, or why it has none. */
export function FareTile({ title, fare, color, onPress }: FareTileProps) {
  const styles = getStyles(useTheme());
  const isOwn = fare.isPurchased || fare.isRebooked;
  const text = describeFare(fare);
  return (
    <TextColumn width={110}>
      <PressArea
        label={`${title}, ${text}`}
        onPress={onPress}
        style={[styles.fare, { backgroundColor: color }]}
      >
        <CompactText style={styles.fareTitle}>{title}</CompactText>
        <View style={styles.fareLine}>
          <CompactText style={styles.fareText}>{text}</CompactText>
          {fare.isUnavailable && !isOwn && (
            <Icon name="info" size={16} color={ColorPalette.white} />
          )}
        </View>
      </PressArea>
    </TextColumn>
  );
}

function describeFare({ startingPrice, isPurchased, isRebooked, isUnavailable }: LowestFare) {
  if (isPurchased) return localize('changeFlightCard.farePurchased');
  if (isRebooked) return localize('changeFlightCard.fareRebooked');
  if (isUnavailable) return localize('changeFlightCard.fareUnavailable');
  if (startingPrice === undefined) return localize('changeFlightCard.fareSoldOut');
  return localize('changeFlightCard.fromAmount') + formatFare(startingPrice);
}
