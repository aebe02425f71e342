/*
 * Turns the theme and the state of a field into the styles of its box, texts and assistive text.
 * The state changes only colours, so a field keeps its size when it gets the focus or an error.
 * Focus shows only in the border, an error also in the assistive text, and a disabled field also
 * changes its background, header and value.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

import { BaseTextInputState } from './fieldState';

/** The styles that all form fields share. */
export const getFieldStyles = buildOnce((theme: Theme, state: BaseTextInputState) => {
  const { colors, spacing, typography } = theme;
  const isDisabled = state === BaseTextInputState.Disabled;
  // The keys are enum members, so each colour stays with its state even if the numbers of the enum
  // change.
  const borderColor = {
    [BaseTextInputState.Default]: ColorPalette.darkBlue200,
    [BaseTextInputState.Focused]: colors.brand,
    [BaseTextInputState.Disabled]: ColorPalette.darkBlue100,
    [BaseTextInputState.Error]: colors.error,
  }[state];
  // The box is 48 high with a header: 14 + 20 for the lines, 2 × 5.75 for the padding and 2 × 1.25
  // for the border. Without a header, `minHeight` keeps it at 48, so fields do not jump when a
  // header appears. Changing one of these numbers means adjusting the others.
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      // With this padding, a header and a value exactly fill the minimum height.
      paddingVertical: 5.75,
      paddingHorizontal: spacing.lg,
      borderWidth: 1.25,
      borderRadius: 6,
      borderColor,
      backgroundColor: isDisabled ? ColorPalette.grey300 : ColorPalette.white,
    },
    texts: { flex: 1 },
    header: {
      ...typography.singleLineTextBodyExtraSmallRegular,
      lineHeight: 14,
      color: isDisabled ? ColorPalette.grey700 : colors.input,
    },
    value: {
      ...typography.singleLineTextBodyRegularRegular,
      lineHeight: 20,
      color: isDisabled ? ColorPalette.grey700 : colors.brand,
    },
    placeholder: { color: isDisabled ? ColorPalette.grey700 : ColorPalette.darkBlue400 },
    assistiveText: {
      ...typography.singleLineTextBodyExtraSmallRegular,
      lineHeight: 16,
      marginTop: spacing.xs,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.lg,
      color: state === BaseTextInputState.Error ? colors.error : colors.brand,
    },
  });
});
