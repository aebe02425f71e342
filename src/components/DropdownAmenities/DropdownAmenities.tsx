/*
 * Renders the amenities of an aircraft type behind a pressable title, which switches between a row
 * of bare icons and a list with names and footnotes. Both views map the same `AMENITIES` entry, so
 * they agree in content and order. Interline flights leave before that lookup and get a single
 * text without a toggle.
 */
import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { AircraftType } from '@/model';
import { useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { AMENITIES } from './amenities';
import { getStyles } from './styles';

interface DropdownAmenitiesProps {
  aircraftType: AircraftType;
  style?: StyleProp<ViewStyle>;
}

/** What a traveller gets on board: at first as a row of icons, after a press with its names. */
export function DropdownAmenities({ aircraftType, style }: DropdownAmenitiesProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Belongs to this instance: it survives a change of `aircraftType`, but a newly mounted
  // component starts collapsed.
  const [expanded, setExpanded] = useState(false);

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, even if `aircraftType` changes between two of them.
  if (aircraftType === AircraftType.Interline) {
    return (
      <View style={style}>
        <Text style={styles.text}>{localize('flightDetails.amenities.interline')}</Text>
      </View>
    );
  }
  const title = localize('flightDetails.amenities.title');
  // The icon name is the React key in both views, so an icon may occur only once in the list of an
  // aircraft type.
  const amenities = AMENITIES[aircraftType];
  return (
    <View style={[styles.column, style]}>
      <PressArea
        label={title}
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.toggle}
      >
        <Text style={expanded ? styles.titleExpanded : styles.text}>{title}</Text>
        <Icon name={expanded ? 'chevron_small_up' : 'chevron_small_down'} />
      </PressArea>
      {!expanded && (
        <View style={styles.icons}>
          {amenities.map(({ icon }) => (
            <Icon key={icon} name={icon} />
          ))}
        </View>
      )}
      {expanded &&
        amenities.map(({ icon, title: name, footnote }) => (
          <View key={icon}>
            <View style={styles.amenity}>
              <Icon name={icon} />
              <Text style={[styles.text, styles.name]}>
                {localize(name)}
                {footnote && (
                  <Text
                    style={styles.footnoteNumber}
                    aria-label={localize('footnotes.referenceAccessibilityLabel', footnote)}
                  >
                    {' '}
                    {footnote.number}
                  </Text>
                )}
              </Text>
            </View>
            {footnote && (
              <Text
                style={styles.footnote}
                aria-label={`${localize('footnotes.itemAccessibilityLabel', footnote)} ${localize(footnote.text)}`}
              >
                {localize(footnote.text)}
              </Text>
            )}
          </View>
        ))}
    </View>
  );
}
