import { withOpacity } from '@/model/utilities';
import { ColorPalette, type Theme } from '@/theme';

export type ButtonMode = Theme['scheme'];
export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'link' | 'secondarylink';

/** `default`, `pressed` and `disabled` are backgrounds. Texts, icons and borders use the `content` colours. */
interface ColorStateMap {
  default: string;
  pressed: string;
  disabled: string;
  contentDefault: string;
  contentPressed: string;
  contentDisabled: string;
}

const { transparent, white } = ColorPalette;

export function getColorStateMap(
  theme: Theme,
  mode: ButtonMode,
  variant: ButtonVariant,
): ColorStateMap {
  const isLight = mode === 'light';
  switch (variant) {
    case 'secondary':
      return {
        default: isLight ? ColorPalette.darkBlue900 : ColorPalette.lightBlue600,
        pressed: isLight ? ColorPalette.darkBlue700 : ColorPalette.lightBlue400,
        disabled: isLight ? ColorPalette.darkBlue300 : withOpacity(ColorPalette.lightBlue600, 0.5),
        contentDefault: white,
        contentPressed: ColorPalette.grey200,
        contentDisabled: isLight ? ColorPalette.darkBlue100 : white,
      };
    case 'tertiary':
      return {
        default: transparent,
        pressed: isLight ? ColorPalette.grey200 : ColorPalette.darkBlue700,
        disabled: transparent,
        contentDefault: isLight ? ColorPalette.darkBlue900 : white,
        contentPressed: isLight ? ColorPalette.darkBlue700 : ColorPalette.grey200,
        contentDisabled: ColorPalette.darkBlue300,
      };
    case 'link':
      return {
        default: transparent,
        pressed: withOpacity(ColorPalette.grey300, 0.5),
        disabled: transparent,
        contentDefault: ColorPalette.darkBlue900,
        contentPressed: ColorPalette.darkBlue900,
        contentDisabled: ColorPalette.darkBlue300,
      };
    case 'secondarylink':
      return {
        default: transparent,
        pressed: transparent,
        disabled: ColorPalette.red200,
        contentDefault: ColorPalette.red700,
        contentPressed: ColorPalette.red700,
        contentDisabled: ColorPalette.red700,
      };
    default:
      return {
        default: ColorPalette.yellow400,
        pressed: ColorPalette.yellow300,
        disabled: withOpacity(ColorPalette.yellow400, 0.5),
        contentDefault: theme.colors.text,
        contentPressed: ColorPalette.darkBlue700,
        contentDisabled: isLight ? ColorPalette.darkBlue500 : ColorPalette.darkBlue600,
      };
  }
}
