import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    // Phones centre an input's text themselves; a line height would cut its lower lengths off.
    input: { lineHeight: undefined, minHeight: 20, padding: 0, outlineWidth: 0 },
    leftIcon: { marginRight: spacing.md },
    rightIcon: { marginLeft: spacing.md },
  }),
);
