import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { Button, ShadowView, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { getAirlinesText } from '@/model/flights';
import type { AvailableFlight } from '@/model/records';
import { Shadows, useTheme } from '@/theme';

import { getTimes } from '../FlightStatusCardView/flightStatusCard';
import { FlightTimes, getTimesLabel } from '../FlightTimes';
import { getStyles } from './styles';

interface YourFareCardViewProps {
  flight: AvailableFlight;
  viewFlightDetails: () => void;
  /** Shown at the bottom of the card. */
  children?: ReactNode;
}

/** A flight that can replace a booked one. */
export function YourFareCardView(props: YourFareCardViewProps) {
  const { flight, viewFlightDetails, children } = props;
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  const flightNumbers = localize('changeFlightCard.flightNumbers', {
    flightNumbers: flight.flightIds.join(', '),
    count: flight.flightIds.length,
  });
  const status =
    (flight.isPurchased && localize('changeFlightCard.purchased')) ||
    (flight.isRebooked && localize('changeFlightCard.rebooked'));
  const times = getTimes({ ...flight, departureTerminal: '', arrivalTerminal: '' }, false);
  const airlines = getAirlinesText(localize, flight.availableJourney);
  const label = [
    flightNumbers,
    status && localize('changeFlightCard.flightStatusAccessibilityLabel') + status,
    getTimesLabel(times),
    airlines,
  ];
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <View accessible aria-label={label.filter(Boolean).join(', ')} style={styles.flight}>
        <View style={styles.header}>
          <TextColumn width={120}>
            <Text style={styles.flightNumbers}>{flightNumbers}</Text>
          </TextColumn>
          {status && (
            <View style={styles.status}>
              <Icon name="checkmark_circle_filled" size={18} color={theme.colors.success} />
              <Text style={styles.statusText}>{status}</Text>
            </View>
          )}
        </View>
        <FlightTimes {...times} />
        {airlines && <Text style={styles.airlines}>{airlines}</Text>}
      </View>
      <View style={styles.details}>
        <Button
          variant="link"
          size="small"
          underlined
          accessibilityRole="button"
          text={localize('changeFlightCard.flightDetailsCTA')}
          onPress={viewFlightDetails}
        />
      </View>
      {children}
    </ShadowView>
  );
}
