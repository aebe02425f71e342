import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

interface InlineLinkProps {
  /** Spoken instead of the text. */
  label?: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A piece of a paragraph that can be pressed. */
export function InlineLink({ label, onPress, style, children }: InlineLinkProps) {
  // A browser's own Enter works only on links with an address.
  const keyboard = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() };
  return (
    <Text {...keyboard} role="link" aria-label={label} onPress={onPress} style={style}>
      {children}
    </Text>
  );
}
