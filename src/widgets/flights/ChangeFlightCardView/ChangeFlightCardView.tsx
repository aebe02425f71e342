import { View } from 'react-native';

import { useLocalization } from '@/localization';
import type { AvailableFlight } from '@/model/records';
import { useTheme } from '@/theme';

import { YourFareCardView } from './YourFareCardView';
import { FareTile } from './FareTile';
import { getStyles } from './styles';

interface ChangeFlightCardViewProps {
  flight: AvailableFlight;
  viewFlightDetails: () => void;
  /** Also called if there are no fares to choose from. The caller then has to explain why. */
  onFareTap: (isClassic: boolean) => void;
}

/** A flight that can replace a booked one, with the lowest price of each fare category. */
export function ChangeFlightCardView(props: ChangeFlightCardViewProps) {
  const { flight, viewFlightDetails, onFareTap } = props;
  const { lowestClassicFare, lowestReserveFare, isMixedFares } = flight;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const isMixed = isMixedFares && lowestClassicFare.isRebooked;
  return (
    <YourFareCardView flight={flight} viewFlightDetails={viewFlightDetails}>
      <View style={styles.fares}>
        <FareTile
          title={localize(isMixed ? 'changeFlightCard.mixedFares' : 'changeFlightCard.classicFare')}
          fare={lowestClassicFare}
          isClassic
          onPress={() => onFareTap(true)}
        />
        <FareTile
          title={localize('changeFlightCard.reserveFare')}
          fare={lowestReserveFare}
          isClassic={false}
          onPress={() => onFareTap(false)}
        />
      </View>
    </YourFareCardView>
  );
}
