import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

import { withMinimumTouchArea } from '../PressArea';

export type CheckboxMode = Theme['scheme'];

const SIZE = 24;

export const getStyles = buildOnce(
  (theme: Theme, mode: CheckboxMode, isChecked: boolean, disabled: boolean) => {
    const { colors, spacing, typography } = theme;
    const [borderColor, backgroundColor, checkmark] = getColors(theme, mode, isChecked, disabled);
    return {
      checkmark,
      ...StyleSheet.create({
        row: { flexDirection: 'row', gap: spacing.md },
        centered: { alignItems: 'center' },
        pressArea: withMinimumTouchArea(SIZE),
        box: {
          width: SIZE,
          height: SIZE,
          borderWidth: 2,
          borderRadius: 2,
          alignItems: 'center',
          justifyContent: 'center',
          borderColor,
          backgroundColor,
        },
        children: { flexShrink: 1 },
        label: {
          ...typography.paragraphBodyRegularRegular,
          flexShrink: 1,
          color: mode === 'light' ? colors.brand : ColorPalette.white,
        },
      }),
    };
  },
);

/** Returns the colours of the border, the background and the checkmark. */
function getColors(
  { colors }: Theme,
  mode: CheckboxMode,
  isChecked: boolean,
  disabled: boolean,
): [string, string, string] {
  const { white, darkBlue100, darkBlue300, darkBlue700 } = ColorPalette;
  const [ink, paper] = mode === 'light' ? [colors.brand, white] : [white, colors.brand];
  if (!disabled) return [ink, isChecked ? ink : paper, paper];
  if (mode === 'light') {
    return [isChecked ? darkBlue100 : darkBlue300, darkBlue100, darkBlue300];
  }
  return [darkBlue300, isChecked ? darkBlue300 : darkBlue700, colors.brand];
}
