import { Text } from 'react-native';

import { useTheme } from '@/theme';

import type { BaseTextInputState } from './fieldState';
import { getFieldStyles } from './styles';

interface AssistiveTextProps {
  state: BaseTextInputState;
  children?: string;
}

/** Under a field: what to enter, or what is wrong with it. A screen reader hears it with the field. */
export function AssistiveText({ state, children }: AssistiveTextProps) {
  const styles = getFieldStyles(useTheme(), state);
  return children ? (
    <Text style={styles.assistiveText} aria-hidden>
      {children}
    </Text>
  ) : null;
}
