import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { TripOption } from '@/widgets/trips';

import { getStyles } from './styles';

interface ExtrasOptionsProps {
  onSeatsPress: () => void;
  onBagsPress: () => void;
}

/** The buttons for seats and bags on a new flight. */
export function ExtrasOptions({ onSeatsPress, onBagsPress }: ExtrasOptionsProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.options}>
      <TripOption
        title={localize('selectedFlights.option.changeSeats')}
        description={localize('selectedFlights.option.changeSeats.subline')}
        icon="seat"
        onPress={onSeatsPress}
      />
      <View style={styles.divider} />
      <TripOption
        title={localize('selectedFlights.option.addBags')}
        description={localize('selectedFlights.option.addBags.subline')}
        icon="bag"
        onPress={onBagsPress}
      />
    </View>
  );
}
