import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { Overlay, useSlideUp } from '../Overlay';
import { PressArea } from '../PressArea';
import { getStyles } from './styles';

interface PickerSheetProps {
  /** What is chosen here. Read out by screen readers. */
  label: string;
  children: ReactNode;
  onCancel: () => void;
  onDone: () => void;
  onBackdropPress: () => void;
}

/**
 * The panel with a picker's wheel on iPhones. Turning the wheel chooses nothing yet. The callbacks decide whether the value is
 * kept.
 */
export function PickerSheet(props: PickerSheetProps) {
  return (
    <Overlay>
      <Sheet {...props} />
    </Overlay>
  );
}

function Sheet({ label, children, onCancel, onDone, onBackdropPress }: PickerSheetProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), useSafeAreaInsets().bottom);
  const { slide, onLayout } = useSlideUp(260);

  const action = (text: string, onPress: () => void) => (
    <PressArea label={text.trim()} onPress={onPress} style={styles.action}>
      <Text style={styles.actionText}>{text}</Text>
    </PressArea>
  );
  return (
    <>
      <Pressable style={styles.backdrop} onPress={onBackdropPress} tabIndex={-1} aria-hidden />
      <Animated.View
        role="dialog"
        aria-label={label}
        onLayout={onLayout}
        style={[styles.sheet, slide]}
      >
        <View style={styles.bar}>
          {action(localize('picker.actions.cancel'), onCancel)}
          {action(localize('picker.actions.done'), onDone)}
        </View>
        <View style={styles.panel}>{children}</View>
      </Animated.View>
    </>
  );
}
