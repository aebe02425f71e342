import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Replaces the cabin on a partner's flight, or if the seat map could not be loaded. */
export function SeatMapUnavailable() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.noCabin}>
      <Icon name="seat" size={48} color={styles.noCabinText.color} />
      <Text style={styles.noCabinText}>
        {localize('seatSelection.cart.passenger.unavailable.accessibility')}
      </Text>
    </View>
  );
}
