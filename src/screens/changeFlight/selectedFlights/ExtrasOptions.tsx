import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface ExtrasOptionsProps {
  onSeatsPress: () => void;
  onBagsPress: () => void;
}

/** What can be had for a new flight. */
export function ExtrasOptions({ onSeatsPress, onBagsPress }: ExtrasOptionsProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.options}>
      <Option name="changeSeats" icon="seat" onPress={onSeatsPress} />
      <View style={styles.divider} />
      <Option name="addBags" icon="bag" onPress={onBagsPress} />
    </View>
  );
}

interface OptionProps {
  name: 'changeSeats' | 'addBags';
  icon: IconName;
  onPress: () => void;
}

function Option({ name, icon, onPress }: OptionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const title = localize(`selectedFlights.option.${name}`);
  const subline = localize(`selectedFlights.option.${name}.subline`);
  return (
    <PressArea label={`${title}, ${subline}`} onPress={onPress} style={styles.option}>
      <View style={styles.optionBadge}>
        <Icon name={icon} size={24} />
      </View>
      <View style={styles.optionTexts}>
        <Text style={styles.optionTitle}>{title}</Text>
        <Text style={styles.optionSubline}>{subline}</Text>
      </View>
      <Icon name="chevron_small_right" size={12} />
    </PressArea>
  );
}
