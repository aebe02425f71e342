import { Text } from 'react-native';
import Animated from 'react-native-reanimated';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { TextColumn } from '../TextColumn';
import { getStyles } from './styles';
import { useToast } from './useToast';

interface ToastProps {
  message: string;
  /** Called when the toast has disappeared. It must then be unmounted. */
  onClose: () => void;
  accessibilityAnnouncementMessage?: string;
}

/** Appears at the bottom of its parent view, and closes by itself. */
export function Toast({ message, onClose, accessibilityAnnouncementMessage }: ToastProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { slide, dismiss } = useToast(onClose, accessibilityAnnouncementMessage);
  const dismissText = localize('toast.dismissText');
  return (
    <Animated.View style={[styles.bar, slide]}>
      <Icon name="checkmark_circle" color={ColorPalette.white} />
      <TextColumn width={80} style={styles.message}>
        <Text style={styles.text}>{message}</Text>
      </TextColumn>
      <PressArea label={dismissText} onPress={dismiss} style={styles.dismiss}>
        <Text style={styles.text}>{dismissText}</Text>
      </PressArea>
    </Animated.View>
  );
}
