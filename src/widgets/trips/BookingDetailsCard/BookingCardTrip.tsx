import { View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { getDurationStopsLabels } from '@/model/flights';
import type { BookingCardModel } from '@/model/records';
import { ColorPalette, useTheme } from '@/theme';

import { StationName, TimeLines } from '../CardParts';
import { describeTrip, getCardTime } from './bookingCardTexts';
import { getStyles } from './styles';
import { TimeColumns } from './TimeColumns';

interface BookingCardTripProps {
  card: BookingCardModel;
  isCancelled: boolean;
}

export function BookingCardTrip({ card, isCancelled }: BookingCardTripProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const boarding = getCardTime(card, 'boarding', isCancelled);
  const departure = getCardTime(card, 'departure', isCancelled);
  const arrival = getCardTime(card, 'arrival', isCancelled);
  return (
    <View
      accessible
      aria-label={describeTrip(card, [boarding, departure, arrival])}
      style={styles.trip}
    >
      <View style={styles.route}>
        <TextColumn width={88}>
          <StationName code={card.departureAirportId} city={card.departureCity} />
        </TextColumn>
        <TextColumn width={62} style={styles.connector}>
          <Icon name="plane_horizontal_filled" color={ColorPalette.darkBlue500} />
          <CompactText style={styles.duration}>
            {getDurationStopsLabels(
              localize,
              card.duration,
              card.stopsCount,
            ).durationStopText.trim()}
          </CompactText>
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
