import { PressArea, ShadowView } from '@/components';
import { Shadows, useTheme } from '@/theme';

import { BaseFlightStatusCardView } from './BaseFlightStatusCardView';
import { getFlightLabel, type FlightStatusCardModel } from './flightStatusCard';
import { getStyles } from './styles';

interface FlightStatusCardViewProps {
  flight: FlightStatusCardModel;
  onPress: () => void;
}

/** How a flight or a connection stands. A press anywhere tells more. */
export function FlightStatusCardView({ flight, onPress }: FlightStatusCardViewProps) {
  const styles = getStyles(useTheme());
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <PressArea label={getFlightLabel(flight)} onPress={onPress}>
        <BaseFlightStatusCardView flight={flight} />
      </PressArea>
    </ShadowView>
  );
}
