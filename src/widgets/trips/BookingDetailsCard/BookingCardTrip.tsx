/*
 * Shows the route and the three times of a trip, and gives screen readers one label for all of it.
 * Each result of getCardTime is used twice: spread into TimeLines for the eye, and passed to
 * getTripLabel for the label of the outer view.
 */
import { View } from 'react-native';

import { TextColumn } from '@/components';
import type { BookingCardModel } from '@/model/records';
import { useTheme } from '@/theme';

import { DurationLines, StationName, TimeLines } from '../CardParts';
import { getCardTime, getTripLabel } from './bookingCardTexts';
import { getStyles } from './styles';
import { TimeColumns } from './TimeColumns';

interface BookingCardTripProps {
  card: BookingCardModel;
  isCancelled: boolean;
}

export function BookingCardTrip({ card, isCancelled }: BookingCardTripProps) {
  const styles = getStyles(useTheme());
  // For a cancelled flight the current time is still shown, struck through, but the label names
  // the scheduled time. The labels are read out in the order of the array given to getTripLabel.
  const boarding = getCardTime(card, 'boarding', isCancelled);
  const departure = getCardTime(card, 'departure', isCancelled);
  const arrival = getCardTime(card, 'arrival', isCancelled);
  return (
    <View
      accessible
      aria-label={getTripLabel(card, [boarding, departure, arrival])}
      style={styles.trip}
    >
      <View style={styles.route}>
        <TextColumn width={88}>
          <StationName code={card.departureAirportId} city={card.departureCity} />
        </TextColumn>
        <TextColumn width={62} style={styles.connector}>
          <DurationLines {...card} />
        </TextColumn>
        <TextColumn width={88}>
          <StationName code={card.arrivalAirportId} city={card.arrivalCity} align="right" />
        </TextColumn>
      </View>
      <View style={styles.rule} />
      <TimeColumns
        boarding={<TimeLines {...boarding} isStruck={isCancelled} />}
        departure={<TimeLines {...departure} isStruck={isCancelled} />}
        arrival={<TimeLines {...arrival} isStruck={isCancelled} align="right" />}
      />
    </View>
  );
}
