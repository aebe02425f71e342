import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SWATCH = 32;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { color: colors.text };
  return StyleSheet.create({
    header: {
      alignItems: 'center',
      gap: spacing.sm,
      paddingHorizontal: 20,
      paddingBottom: spacing.lg,
      borderBottomWidth: 1,
      borderColor: ColorPalette.transparent,
    },
    headerOverContent: { borderColor: ColorPalette.darkBlue100 },
    title: { ...typography.paragraphBodyLargeMedium, ...text, textAlign: 'center' },
    flight: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.md },
    flightText: { ...typography.paragraphBodyExtraSmallRegular, ...text },
    flightRule: { width: 1, backgroundColor: ColorPalette.yellow600 },

    content: {
      gap: spacing.xl,
      paddingTop: spacing.md,
      paddingHorizontal: 20,
      paddingBottom: spacing.xxxl,
    },
    box: { borderWidth: 1, borderRadius: 8, borderColor: ColorPalette.darkBlue100 },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.lg },
    swatch: {
      width: SWATCH,
      height: SWATCH,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
    },

    legend: { gap: spacing.md, padding: spacing.xl },
    seatMeaning: { ...typography.paragraphBodySmallMedium, ...text, flex: 1 },
    meaning: { ...typography.paragraphBodySmallRegular, ...text, flex: 1 },

    seatTypesTitle: { ...typography.paragraphBodyLargeMedium, ...text },
    section: { gap: spacing.md, paddingVertical: spacing.lg, paddingHorizontal: spacing.xl },
    below: { borderTopWidth: 1, borderColor: ColorPalette.darkBlue100 },
    sectionTitle: { ...typography.paragraphBodyRegularMedium, ...text },
    benefit: { flexDirection: 'row', gap: spacing.md },
    benefitText: { ...typography.paragraphBodySmallRegular, ...text, flex: 1 },

    footnote: { ...typography.paragraphBodyExtraSmallRegular, ...text },
  });
});
