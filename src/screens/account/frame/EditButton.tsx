/*
 * Draws an underlined link button at the end of its column and leaves it to the caller what a
 * press opens.
 */
import { Button } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface EditButtonProps {
  /**
   * Undefined also selects the default text, so `EditProfileButton` can pass on its own optional
   * `text`.
   */
  text?: TextKey;
  onPress: () => void;
}

/** Opens the form for fields that the page only shows. */
export function EditButton({ text = 'account.address.edit', onPress }: EditButtonProps) {
  const { localize } = useLocalization();
  return (
    <Button
      variant="link"
      underlined
      text={localize(text)}
      accessibilityRole="button"
      onPress={onPress}
      style={getStyles(useTheme()).edit}
    />
  );
}
