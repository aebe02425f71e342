import { Text } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { ColorPalette, useTheme } from '@/theme';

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
  return <Text style={[typography.singleLineTextBodyFinePrintRegular, { color }]}>{text}</Text>;
}
