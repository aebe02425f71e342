import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    input: {
      // Phones centre an input's text themselves; a line height would cut its lower lengths off.
      lineHeight: undefined,
      minHeight: 20,
      padding: 0,
      // The box shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    leftIcon: { marginRight: spacing.md },
    rightIcon: { marginLeft: spacing.md },
  }),
);
