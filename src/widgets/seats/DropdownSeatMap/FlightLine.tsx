/*
 * Draws one flight as a radio button with its number and its route. Both strings are built once
 * and used for the visible texts as well as the spoken label, so the two cannot drift apart. The
 * parent decides whether the line is selected and what a press does.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { getCityName } from '@/model/flights';
import type { Airport, BookingSegment } from '@/model/records';
import { useTheme } from '@/theme';

import { getLineStyles } from './styles';

interface FlightLineProps {
  segment: BookingSegment;
  airports: readonly Airport[];
  /**
   * Drives the checked state for screen readers, the background and the icon, so the selection
   * does not show by colour alone.
   */
  isSelected: boolean;
  onPress: () => void;
}

export function FlightLine({ segment, airports, isSelected, onPress }: FlightLineProps) {
  const { localize } = useLocalization();
  const styles = getLineStyles(useTheme());
  // The objects and their fields may be missing. The defaults keep "undefined" out of the texts:
  // "XY" and "12" give "XY12", and without a carrier code "12" remains.
  const { carrierCode = '', identifier = '' } = segment.identifier ?? {};
  const { origin = '', destination = '' } = segment.designator ?? {};
  const flight = carrierCode + identifier;
  const route = localize('seatMapAppBar.flightDropdown.departureToArrivalText', {
    departureAirportCity: getCityName(origin, airports),
    departureAirportId: origin,
    arrivalAirportCity: getCityName(destination, airports),
    arrivalAirportId: destination,
  });
  return (
    <PressArea
      role="radio"
      aria-checked={isSelected}
      label={`${flight}, ${route}`}
      onPress={onPress}
      style={[styles.line, isSelected && styles.selected]}
    >
      <Icon name={isSelected ? 'radio_button' : 'radio_button_outline'} size={20} />
      <View style={styles.texts}>
        <Text style={styles.flight}>{flight}</Text>
        <Text style={styles.route}>{route}</Text>
      </View>
    </PressArea>
  );
}
