/*
 * Shows one end of the route as a field that opens the airport selection when pressed. Until an
 * airport is chosen, an instruction stands in place of its name.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';

import { DropdownLinkField } from '@/components';
import { useLocalization } from '@/localization';
import type { RouteSearchCriteria } from '@/model/records';

import { getAirportText } from '../airportText';

interface AirportFieldProps {
  /**
   * Lets the screen move the focus to this field after an error is closed.
   */
  ref?: Ref<View>;
  /**
   * Becomes part of the text keys, such as `flightStatus.flyingFrom.title`. Another direction
   * would need both a title and an instruction text.
   */
  direction: 'flyingFrom' | 'flyingTo';
  airport?: RouteSearchCriteria;
  /** Opens the airport selection. */
  onPress: () => void;
}

export function AirportField({ ref, direction, airport, onPress }: AirportFieldProps) {
  const { localize } = useLocalization();
  return (
    <DropdownLinkField
      ref={ref}
      title={localize(`flightStatus.${direction}.title`)}
      value={airport ? getAirportText(airport) : localize(`flightStatus.${direction}.instruction`)}
      onPress={onPress}
    />
  );
}
