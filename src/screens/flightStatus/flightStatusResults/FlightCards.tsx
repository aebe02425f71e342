import { View } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import {
  type FlightStatusCardModel,
  FlightStatusCardView,
  FlightStatusLoadingCardView,
  FlightStatusThroughCardView,
} from '@/widgets/flights';

import { getStyles } from './styles';

interface FlightCardsProps {
  /** For a flight with stops, the complete flight comes first, then each leg. Undefined until the flights are loaded. */
  results?: readonly FlightStatusCardModel[];
  /** How many results there will be. */
  journeyCount: number;
  isThrough: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
  onFlightCardPress: (index?: number) => void;
}

export function FlightCards(props: FlightCardsProps) {
  const { results, journeyCount, isThrough, onFlightCardPress } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), 'light');
  if (!results && props.hasFailed) {
    return (
      <View style={styles.cards}>
        <Button text={localize('home.flightCard.errorCta')} onPress={props.onRefresh} />
      </View>
    );
  }
  if (!results) {
    return (
      <View
        accessible
        role="progressbar"
        aria-label={localize('home.flightCard.loading')}
        style={styles.cards}
      >
        {isThrough ? (
          <FlightStatusLoadingCardView throughFlightQuantity={journeyCount - 1} />
        ) : (
          Array.from({ length: journeyCount }, (_, index) => (
            <FlightStatusLoadingCardView key={index} />
          ))
        )}
      </View>
    );
  }
  const [whole, ...legs] = results;
  return (
    <View style={styles.cards}>
      {isThrough && whole ? (
        <FlightStatusThroughCardView
          flightCards={[whole, ...legs]}
          onPress={() => onFlightCardPress()}
        />
      ) : (
        results.map((flight, index) => (
          <FlightStatusCardView
            key={index}
            flight={flight}
            onPress={() => onFlightCardPress(index)}
          />
        ))
      )}
    </View>
  );
}
