import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { PressArea } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TripOptionProps {
  title: string;
  /** Spoken in place of the title. */
  accessibilityTitle?: string;
  description: string;
  icon: IconName;
  /** What is not possible can be pressed, too, to hear why. */
  enabled?: boolean;
  /** There is nothing to open yet. */
  isLoading?: boolean;
  onPress: () => void;
}

/** Something that the traveller can do with a trip: a row of a list. */
export function TripOption(props: TripOptionProps) {
  const { title, description, icon, enabled = true, isLoading = false, onPress } = props;
  const styles = getStyles(useTheme(), isLoading || !enabled);
  return (
    <PressArea
      label={`${props.accessibilityTitle ?? title}, ${description}`}
      disabled={isLoading}
      onPress={onPress}
      style={styles.option}
    >
      <View style={styles.badge}>
        <Icon name={icon} size={24} color={styles.title.color} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      {!isLoading && (
        <Icon name={enabled ? 'chevron_small_right' : 'question_mark'} size={enabled ? 12 : 20} />
      )}
    </PressArea>
  );
}
