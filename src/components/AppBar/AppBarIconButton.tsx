import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { IconButton } from '../IconButton';
import type { AppBarIcon } from './icons';
import { getIconStyles } from './styles';

export function AppBarIconButton(props: AppBarIcon) {
  const { icon, onPress, localizableAccessibilityLabelKey } = props;
  const { mode = 'light', applyTint = true, small = false, isLink = false } = props;
  const { localize } = useLocalization();
  const styles = getIconStyles(useTheme());
  const tint = mode === 'light' ? ColorPalette.darkBlue900 : ColorPalette.white;
  return (
    <View style={small ? styles.small : styles.normal}>
      <IconButton
        icon={icon}
        size={small ? 16 : 24}
        color={applyTint ? tint : undefined}
        label={localize(localizableAccessibilityLabelKey)}
        role={isLink ? 'link' : 'button'}
        onPress={onPress}
        // On a scrolled page, React Native measures an icon of the sticky bar too far up. Without this offset, it would drop the
        // press as soon as the finger moves: https://github.com/facebook/react-native/issues/51763
        pressRetentionOffset={{ bottom: Infinity }}
      />
    </View>
  );
}
