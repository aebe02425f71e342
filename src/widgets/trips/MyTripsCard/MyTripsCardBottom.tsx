/*
 * Draws the details in the lower part of a trip's card: the date with the status, the destination
 * with the time left, and an error if there is one. The texts come from the same functions as the
 * card's label, so what is seen and what is read out agree. Presses are handled by the card around
 * it.
 */
import { ActivityIndicator, Text, View } from 'react-native';

import { Icon } from '@/assets';
import { TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { StatusBadge } from '../StatusBadge';
import type { MyTripsCardData } from './myTripsCardData';
import { formatDepartureDate, getDepartureText, getDestinationText } from './myTripsCardTexts';
import { getStyles } from './styles';

export function MyTripsCardBottom({ card }: { card: MyTripsCardData }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // While loading, the spinner takes the place of the status, even if one is already known. An
  // error is added below the other details and replaces none of them.
  const { loading, error, status } = card;
  // Undefined without an airport name, and `departure` is undefined for a cancelled flight, for
  // example. Each then leaves out only its own line; the row and its arrow remain.
  const destination = getDestinationText(card);
  const departure = getDepartureText(card);
  return (
    <View style={styles.bottom}>
      <View style={styles.dateRow}>
        <TextColumn width={120} style={styles.date}>
          <Text style={styles.text}>{formatDepartureDate(card)}</Text>
        </TextColumn>
        {loading && (
          <ActivityIndicator
            size="small"
            color={styles.text.color}
            aria-label={localize('home.flightCard.loading')}
            style={styles.spinner}
          />
        )}
        {!loading && status !== undefined && <StatusBadge status={status} />}
      </View>
      <View style={styles.tripRow}>
        <View style={styles.tripTexts}>
          {destination && <Text style={styles.destination}>{destination}</Text>}
          {departure && <Text style={styles.text}>{departure}</Text>}
        </View>
        <Icon name="chevron_small_right" />
      </View>
      {error && (
        <View style={styles.error}>
          <Icon name="exclamation_circle" size={18} />
          <Text style={[styles.text, styles.errorText]}>{localize('myTripsCard.error')}</Text>
        </View>
      )}
    </View>
  );
}
