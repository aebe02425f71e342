/*
 * Draws the two shortcuts at the top of the bags screen, one to the baggage guidelines and one to
 * the details of the chosen bags. It holds no state: presses go to the handlers that the screen
 * passes in.
 */
import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TopMenuProps {
  onGuidelinesPress: () => void;
  onBaggageDetailsPress: () => void;
}

export function TopMenu({ onGuidelinesPress, onBaggageDetailsPress }: TopMenuProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.menu}>
      <MenuItem
        icon="info"
        text={localize('addBaggage.topMenu.guidelines.title')}
        onPress={onGuidelinesPress}
      />
      <MenuItem
        icon="bag"
        text={localize('addBaggage.topMenu.personalBaggage.title')}
        onPress={onBaggageDetailsPress}
      />
    </View>
  );
}

/**
 * The text is expected to be localized already.
 */
interface MenuItemProps {
  icon: IconName;
  text: string;
  onPress: () => void;
}

/**
 * Uses one text as the label of the press area and as the visible words, so the two cannot drift
 * apart.
 */
function MenuItem({ icon, text, onPress }: MenuItemProps) {
  const styles = getStyles(useTheme());
  return (
    <PressArea label={text} onPress={onPress} style={styles.menuItem}>
      <Icon name={icon} />
      <Text style={styles.menuText}>{text}</Text>
    </PressArea>
  );
}
