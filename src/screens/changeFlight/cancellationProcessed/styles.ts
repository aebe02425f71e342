import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.white },
    content: { flexGrow: 1, gap: spacing.xxl },
    mascot: { alignSelf: 'center' },
    title: {
      ...typography.h4Medium,
      marginHorizontal: 20,
      textAlign: 'center',
      color: colors.text,
    },
    email: {
      ...typography.paragraphBodyRegularRegular,
      marginHorizontal: 20,
      textAlign: 'center',
      color: colors.text,
    },
    facts: { gap: spacing.xl, marginHorizontal: 20 },
    message: { marginHorizontal: 20, marginBottom: spacing.xxl },
    messageText: { ...typography.paragraphBodySmallRegular, color: colors.text },
    link: { color: ColorPalette.lightBlue700 },
    paragraphs: { gap: spacing.md },
    footnotes: {
      marginTop: 'auto',
      paddingVertical: spacing.xl,
      paddingHorizontal: 20,
      backgroundColor: ColorPalette.grey25,
    },
    footnote: { ...typography.paragraphBodyExtraSmallRegular, color: colors.text },
    footer: { paddingVertical: spacing.lg, paddingHorizontal: 20 },
  }),
);
