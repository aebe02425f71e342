import { Text, View } from 'react-native';

import { TextColumn } from '@/components';
import { useTheme } from '@/theme';

import { StatusBadge } from '../../trips/StatusBadge';
import { FlightTimes } from '../FlightTimes';
import { type FlightStatusCardModel, getTimes, isCancelled } from './flightStatusCard';
import { getStyles } from './styles';

interface BaseFlightStatusCardViewProps {
  flight: FlightStatusCardModel;
  /** One leg of the flight that the card began with. */
  isThroughFlightStop?: boolean;
}

/** What there is to see of a flight. The card around it speaks. */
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
