import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    times: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm },
    // Gets most of the space that the stations leave free.
    connector: { flexGrow: 3, alignItems: 'center', paddingTop: spacing.md },
    terminal: { ...typography.paragraphBodySmallRegular, color: colors.text },
  }),
);
