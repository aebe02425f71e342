import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { AircraftType } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { AMENITIES, type Amenity } from './amenities';
import { getStyles } from './styles';

interface DropdownAmenitiesProps {
  aircraftType: AircraftType;
  style?: StyleProp<ViewStyle>;
}

/** The amenities on board: a row of icons that a press expands into a list with their names. */
export function DropdownAmenities({ aircraftType, style }: DropdownAmenitiesProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const [expanded, setExpanded] = useState(false);

  if (aircraftType === AircraftType.Interline) {
    return (
      <View style={style}>
        <Text style={styles.text}>{localize('flightDetails.amenities.interline')}</Text>
      </View>
    );
  }
  const title = localize('flightDetails.amenities.title');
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
      {expanded && amenities.map(amenity => <AmenityRow key={amenity.icon} {...amenity} />)}
    </View>
  );
}

function AmenityRow({ icon, title, footnote }: Amenity) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const name = localize(title);
  const reference = footnote && localize('footnotes.referenceAccessibilityLabel', footnote);
  return (
    <View style={styles.amenity}>
      <Icon name={icon} />
      <View style={styles.amenityTexts}>
        <Text style={styles.text} aria-label={reference && `${name}, ${reference}`}>
          {name}
          {footnote && <Text style={styles.footnoteNumber}> {footnote.number}</Text>}
        </Text>
        {footnote && (
          <Text
            style={styles.footnote}
            aria-label={`${localize('footnotes.itemAccessibilityLabel', footnote)} ${localize(footnote.text)}`}
          >
            {localize(footnote.text)}
          </Text>
        )}
      </View>
    </View>
  );
}
