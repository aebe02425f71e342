import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

/** The greys and the blue match the iPhone's own pickers. */
export const getStyles = buildOnce(({ spacing, typography }: Theme, bottomInset: number) =>
  StyleSheet.create({
    backdrop: StyleSheet.absoluteFill,
    sheet: { position: 'absolute', bottom: 0, width: '100%' },
    bar: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      minHeight: 45,
      paddingHorizontal: spacing.lg,
      borderTopWidth: 1,
      borderTopColor: '#DEDEDE',
      backgroundColor: '#F8F8F8',
    },
    action: { minHeight: 44, justifyContent: 'center', padding: spacing.md },
    actionText: { ...typography.singleLineTextBodyRegularMedium, lineHeight: 20, color: '#007AFF' },
    panel: {
      minHeight: 215 + bottomInset,
      paddingBottom: bottomInset,
      justifyContent: 'center',
      backgroundColor: '#D0D4DA',
    },
  }),
);
