import { Button } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface EditButtonProps {
  text?: TextKey;
  onPress: () => void;
}

/** Above the fields of a page that only shows them. */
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
