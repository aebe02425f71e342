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
  isClassic: boolean;
  onPress: () => void;
}

/** One fare category of a flight: its lowest price, or why it has none. */
export function FareTile({ title, fare, isClassic, onPress }: FareTileProps) {
  const styles = getStyles(useTheme());
  const price = getPriceText(fare, isClassic);
  const state = getStateText(fare);
  return (
    <TextColumn width={110}>
      <PressArea
        label={[title, price, state].filter(Boolean).join(', ')}
        onPress={onPress}
        style={[styles.fare, isClassic ? styles.classicFare : styles.reserveFare]}
      >
        <CompactText style={styles.fareTitle}>{title}</CompactText>
        {price && <CompactText style={styles.fareText}>{price}</CompactText>}
        {state && (
          <View style={styles.fareLine}>
            <CompactText style={styles.fareText}>{state}</CompactText>
            {fare.isUnavailable && !isOwn(fare) && (
              <Icon name="info" size={16} color={ColorPalette.white} />
            )}
          </View>
        )}
      </PressArea>
    </TextColumn>
  );
}

const isOwn = ({ isPurchased, isRebooked }: LowestFare) => isPurchased || isRebooked;

/** The price of BrevanReserve is also shown if the traveller cannot choose it. */
function getPriceText(fare: LowestFare, isClassic: boolean) {
  const { startingPrice, isUnavailable } = fare;
  if (startingPrice === undefined || isOwn(fare) || (isClassic && isUnavailable)) return undefined;
  return localize('changeFlightCard.fromAmount') + formatFare(startingPrice);
}

function getStateText({ startingPrice, isPurchased, isRebooked, isUnavailable }: LowestFare) {
  if (isPurchased) return localize('changeFlightCard.farePurchased');
  if (isRebooked) return localize('changeFlightCard.fareRebooked');
  if (isUnavailable) return localize('changeFlightCard.fareUnavailable');
  return startingPrice === undefined ? localize('changeFlightCard.fareSoldOut') : undefined;
}
