import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    input: {
      // Phones centre the text of an input themselves. With a line height, they would cut off the lower ends of letters.
      lineHeight: undefined,
      minHeight: 20,
      padding: 0,
      // The box around the input shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    leftIcon: { marginRight: spacing.md },
    rightIcon: { marginLeft: spacing.md },
  }),
);
