import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

interface InlineLinkProps {
  /** Read out instead of the text. */
  label?: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A link within a paragraph. */
export function InlineLink({ label, onPress, style, children }: InlineLinkProps) {
  // In browsers, the Enter key does nothing on a link without an address, so this handles it.
  const keyboard = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() };
  return (
    <Text {...keyboard} role="link" aria-label={label} onPress={onPress} style={style}>
      {children}
    </Text>
  );
}
