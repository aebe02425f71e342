import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    times: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm },
    // What the stations leave free goes mostly to the duration.
    connector: { flexGrow: 3, alignItems: 'center', paddingTop: spacing.md },
    terminal: { ...typography.paragraphBodySmallRegular, color: colors.text },
  }),
);
