import { Text, View } from 'react-native';

import { TextColumn } from '@/components';
import { useTheme } from '@/theme';

import { StatusBadge } from '../../trips/StatusBadge';
import { FlightTimes } from '../FlightTimes';
import { type FlightStatusCardModel, getTimes, isCancelled } from './flightStatusCard';
import { getStyles } from './styles';

interface BaseFlightStatusCardViewProps {
  flight: FlightStatusCardModel;
  /** Whether `flight` is only one leg of the flight at the top of the card. */
  isThroughFlightStop?: boolean;
}

/** The visible content of a flight's card. The card around it has the label for screen readers. */
export function BaseFlightStatusCardView(props: BaseFlightStatusCardViewProps) {
  const { flight, isThroughFlightStop = false } = props;
  const { flightIds, status, departureCity, arrivalCity } = flight;
  const styles = getStyles(useTheme());
  return (
    <View style={styles.flight}>
      <View style={styles.header}>
        <TextColumn width={130} style={styles.names}>
          {!isThroughFlightStop && <Text style={styles.flightIds}>{flightIds.join(', ')}</Text>}
          {departureCity && arrivalCity && (
            <Text style={styles.trip}>{`${departureCity} - ${arrivalCity}`}</Text>
          )}
        </TextColumn>
        {status !== undefined && <StatusBadge status={status} />}
      </View>
      <View style={styles.times}>
        <FlightTimes {...getTimes(flight, isThroughFlightStop)} isStruck={isCancelled(flight)} />
      </View>
    </View>
  );
}
