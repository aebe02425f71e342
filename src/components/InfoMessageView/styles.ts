import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export type InfoMessageType = 'Error' | 'Success' | 'Help' | 'General';

const looks = {
  Error: { icon: 'close_circle', ink: ColorPalette.red900, paper: ColorPalette.red50 },
  Success: { icon: 'checkmark_circle', ink: ColorPalette.green900, paper: ColorPalette.green100 },
  Help: { icon: 'info', ink: ColorPalette.purple800, paper: ColorPalette.purple50 },
  General: { icon: 'info', ink: ColorPalette.darkBlue900, paper: ColorPalette.lightBlue25 },
} as const;

export const getStyles = buildOnce(({ spacing, typography }: Theme, type: InfoMessageType) => {
  const { icon, ink, paper } = looks[type];
  return {
    icon: { name: icon, color: ink },
    ...StyleSheet.create({
      box: {
        flexDirection: 'row',
        gap: spacing.md,
        padding: spacing.xl,
        borderRadius: spacing.md,
        backgroundColor: paper,
      },
      content: { flex: 1 },
      title: { ...typography.paragraphBodySmallMedium, color: ink },
      body: { ...typography.paragraphBodySmallRegular, color: ink },
    }),
  };
});
