import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { Overlay, useSlideUp } from '../Overlay';
import { PressArea } from '../PressArea';
import { getStyles } from './styles';
import { useWheel } from './useWheel';

interface PickerSheetProps<Value> {
  /** What is chosen here. Read out by screen readers. */
  label: string;
  initialValue: Value;
  /** Returns the wheel, which shows `value` and passes each new value to `onTurn`. */
  children: (value: Value, onTurn: (value: Value) => void) => ReactNode;
  onCancel: () => void;
  onDone: (value: Value) => void;
  /** Without it, a press beside the sheet cancels. */
  onBackdropPress?: (value: Value) => void;
}

/**
 * The panel with a picker's wheel on iPhones. Turning the wheel chooses nothing yet. The callbacks decide whether the value is
 * kept.
 */
export function PickerSheet<Value>(props: PickerSheetProps<Value>) {
  return (
    <Overlay>
      <Sheet {...props} />
    </Overlay>
  );
}

function Sheet<Value>(props: PickerSheetProps<Value>) {
  const { label, initialValue, children, onCancel, onDone, onBackdropPress } = props;
  const { value, onTurn, touchProps, closeWith, forgetClosing } = useWheel(initialValue);
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), useSafeAreaInsets().bottom);
  const { slide, onLayout } = useSlideUp(260);

  const cancel = () => {
    forgetClosing();
    onCancel();
  };
  const action = (text: string, onPress: () => void) => (
    <PressArea label={text.trim()} onPress={onPress} style={styles.action}>
      <Text style={styles.actionText}>{text}</Text>
    </PressArea>
  );
  return (
    <>
      <Pressable
        style={styles.backdrop}
        onPress={onBackdropPress ? () => closeWith(onBackdropPress) : cancel}
        tabIndex={-1}
        aria-hidden
      />
      <Animated.View
        role="dialog"
        aria-label={label}
        onLayout={onLayout}
        style={[styles.sheet, slide]}
      >
        <View style={styles.bar}>
          {action(localize('picker.actions.cancel'), cancel)}
          {action(localize('picker.actions.done'), () => closeWith(onDone))}
        </View>
        <View style={styles.panel} {...touchProps}>
          {children(value, onTurn)}
        </View>
      </Animated.View>
    </>
  );
}
