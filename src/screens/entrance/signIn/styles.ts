/*
 * Styles of the sign-in page, built from the theme's colours, spacing and typography.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

/**
 * `page` grows to at least the height of the scroll view, and `marginTop: 'auto'` then pushes
 * `otherWays` to the bottom. Without `flexGrow` there would be no free height to push into.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colors.background },
    page: { flexGrow: 1, paddingBottom: spacing.xxxl },
    form: { gap: spacing.xl, padding: spacing.xl },
    title: { ...typography.h3Medium, color: colors.text },
    forgotPassword: { alignSelf: 'flex-start' },

    otherWays: {
      alignItems: 'center',
      gap: spacing.xl,
      marginTop: 'auto',
      padding: spacing.xl,
    },
    or: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
    line: { width: 40, height: 1, backgroundColor: colors.brand },
    orText: { ...typography.paragraphBodySmallMedium, color: colors.text },
  }),
);
