/*
 * Draws one airport of the selection list as a pressable row and builds the sentence a screen
 * reader speaks for it. The list passes in the row's position and the number of listed airports,
 * which serve both the spoken "x of y" and the rounded corners at the ends of the list.
 */
import { Text } from 'react-native';

import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import type { RouteSearchCriteria } from '@/model/records';
import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getAirportText } from '../airportText';
import { getStyles } from './styles';

interface AirportRowProps {
  airport: RouteSearchCriteria;
  /**
   * Counts from 0, so the label adds 1: index 0 of 12 airports is spoken as 1 of 12. A sole
   * airport is first and last at once and gets all four corners rounded.
   */
  index: number;
  total: number;
  onPress: () => void;
}

export function AirportRow({ airport, index, total, onPress }: AirportRowProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <PressArea
      label={localize('airportSelection.item.accessibilityLabel', {
        city: airport.city ?? '',
        airportCode: accessibleAbbreviation(airport.code),
        index: index + 1,
        total,
      })}
      onPress={onPress}
      style={[styles.row, index === 0 && styles.first, index === total - 1 && styles.last]}
    >
      <Text style={styles.airport}>{getAirportText(airport)}</Text>
    </PressArea>
  );
}
