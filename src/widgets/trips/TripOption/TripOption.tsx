import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { PressArea } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TripOptionProps {
  title: string;
  /** Read out instead of the title. */
  accessibilityTitle?: string;
  description: string;
  icon: IconName;
  /** An option that is not enabled can still be pressed, so that the screen can explain why. */
  enabled?: boolean;
  /** The option cannot be pressed yet. */
  isLoading?: boolean;
  onPress: () => void;
}

/** One of the things that the traveller can do with a trip, as a row in a list. */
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
