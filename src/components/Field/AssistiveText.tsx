import { Text } from 'react-native';

import { useTheme } from '@/theme';

import type { BaseTextInputState } from './fieldState';
import { getFieldStyles } from './styles';

interface AssistiveTextProps {
  state: BaseTextInputState;
  children?: string;
}

/**
 * The text below a field: what to enter, or what is wrong. Screen readers skip it, because the label of the field contains it.
 */
export function AssistiveText({ state, children }: AssistiveTextProps) {
  const styles = getFieldStyles(useTheme(), state);
  return children ? (
    <Text style={styles.assistiveText} aria-hidden>
      {children}
    </Text>
  ) : null;
}
