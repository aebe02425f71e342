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
  /** Also when there is nothing to choose from: it is for the caller to tell why. */
  onFareTap: (isClassic: boolean) => void;
}

/** A flight to choose in place of a booked one, with what it costs in either fare category. */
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
