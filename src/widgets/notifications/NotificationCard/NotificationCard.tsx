/*
 * Shows one message as a pressable row with a coloured bar, title, body and chevron. Title and
 * body are joined into a single label, so 'Gate change' and 'Now B4' are announced as 'Gate
 * change, Now B4'.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface NotificationCardProps {
  title: string;
  body: string;
  /**
   * Changes only the colour of the bar: `barOfRead` comes later in the style array and overrides
   * the background.
   */
  isRead: boolean;
  onPress: () => void;
}

/** A message from the airline. */
export function NotificationCard({ title, body, isRead, onPress }: NotificationCardProps) {
  const styles = getStyles(useTheme());
  return (
    <PressArea
      label={`${title}, ${body}`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={[styles.bar, isRead && styles.barOfRead]} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.body}>{body}</Text>
      </View>
      <Icon name="chevron_small_right" />
    </PressArea>
  );
}
