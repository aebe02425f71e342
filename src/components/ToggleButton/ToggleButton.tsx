import { Text } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles } from './styles';
import { type ToggleButtonProps, useToggleButton } from './useToggleButton';

/** A pill that selects an item. Disabled and preselected pills can still be pressed, so that the screen can explain them. */
export function ToggleButton(props: ToggleButtonProps) {
  const { text, selected, preselected = false, disabled = false } = props;
  const { localize } = useLocalization();
  const { pressed, setPressed, onPress } = useToggleButton(props);
  const styles = getStyles(useTheme(), selected, pressed, disabled || preselected);
  return (
    <PressArea
      label={`${text}, ${localize(getStateKey(props))} `}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      hitSlop={2}
      style={styles.pill}
    >
      <Text style={styles.text}>{text}</Text>
      {!disabled && (
        <Icon
          name={selected ? 'checkmark' : 'plus'}
          size={12}
          color={styles.contentColor}
          style={styles.icon}
        />
      )}
    </PressArea>
  );
}

function getStateKey({ selected, preselected, disabled }: ToggleButtonProps) {
  if (disabled) return 'toggle.disabled';
  if (preselected) return 'toggle.preselected';
  return selected ? 'toggle.selected' : 'toggle.unselected';
}
