/*
 * Chooses the text for a passenger without a seat from three flags. The texts for the unavailable
 * and the available state carry a separate wording for screen readers.
 */
import { Text, View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getPartStyles } from './styles';

interface MissingSeatProps {
  isSelected: boolean;
  isAvailable: boolean;
  isFlightFull: boolean;
}

/** Shown for a passenger without a seat. Says whether one can be chosen now. */
export function MissingSeat({ isSelected, isAvailable, isFlightFull }: MissingSeatProps) {
  const { localize } = useLocalization();
  const styles = getPartStyles(useTheme());
  const text = (key: 'unavailable' | 'available') => (
    <Text
      aria-label={localize(`seatSelection.cart.passenger.${key}.accessibility`)}
      style={styles.missing}
    >
      {localize(`seatSelection.cart.passenger.${key}`)}
    </Text>
  );
  // If `isAvailable` is true, exactly one text appears: "available" for the selected passenger on
  // a flight that is not full, "unselected" in all other cases.
  return (
    <View style={styles.seat}>
      {!isAvailable && text('unavailable')}
      {isAvailable && isSelected && !isFlightFull && text('available')}
      {(isSelected ? isFlightFull : isAvailable) && (
        <Text style={styles.missing}>{localize('seatSelection.cart.passenger.unselected')}</Text>
      )}
    </View>
  );
}
