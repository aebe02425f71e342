import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { ColorPalette, useTheme } from '@/theme';

import { CompactText } from '../CompactText';

const useTint = (focused: boolean) => {
  const { colors } = useTheme();
  return focused ? colors.brand : ColorPalette.darkBlue400;
};

export function BottomTabIcon({ icon, focused }: { icon: IconName; focused: boolean }) {
  return <Icon name={icon} color={useTint(focused)} />;
}

export function BottomTabText({ text, focused }: { text: string; focused: boolean }) {
  const { typography } = useTheme();
  const color = useTint(focused);
  return (
    <CompactText
      numberOfLines={1}
      style={[typography.singleLineTextBodyFinePrintRegular, styles.text, { color }]}
    >
      {text}
    </CompactText>
  );
}

// A single line is cut off at its line height, so this must include the lower ends of letters.
const styles = StyleSheet.create({ text: { flexShrink: 0, lineHeight: 12 } });
