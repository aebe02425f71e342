import { PressArea, ShadowView } from '@/components';
import { Shadows, useTheme } from '@/theme';

import { BaseFlightStatusCardView } from './BaseFlightStatusCardView';
import { type FlightStatusCardModel, getFlightLabel } from './flightStatusCard';
import { getStyles } from './styles';

interface FlightStatusCardViewProps {
  flight: FlightStatusCardModel;
  onPress: () => void;
}

/** The status of a flight or a connection. Pressing the card opens the details. */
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
