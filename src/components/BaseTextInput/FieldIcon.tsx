import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/assets';

import { IconButton } from '../IconButton';

interface FieldIconProps {
  icon: IconName;
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function FieldIcon({ icon, label = '', onPress, style }: FieldIconProps) {
  return (
    <View style={style}>
      {onPress ? <IconButton icon={icon} label={label} onPress={onPress} /> : <Icon name={icon} />}
    </View>
  );
}
