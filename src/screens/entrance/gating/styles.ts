import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(
  ({ spacing, typography }: Theme, topInset: number, bottomInset: number) => {
    const text = { color: ColorPalette.white, textAlign: 'center' } as const;
    return StyleSheet.create({
      screen: {
        flex: 1,
        paddingTop: topInset,
        paddingBottom: bottomInset,
        backgroundColor: ColorPalette.darkBlue850,
      },
      // The buttons slide in from below the page. Without `hidden`, this would make the page longer in a browser.
      page: { flexGrow: 1, overflow: 'hidden' },
      content: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing.xl,
        paddingHorizontal: 48,
        paddingBottom: spacing.xxxl,
      },
      title: { ...typography.h2Bold, ...text },
      description: { ...typography.paragraphBodyRegularRegular, ...text },
    });
  },
);
