import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ColorPalette, useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles, THUMB } from './styles';

interface SwitchColors {
  true?: string;
  false?: string;
}

interface SwitchProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  trackColor?: SwitchColors;
  thumbColor?: SwitchColors;
  width?: number;
  height?: number;
  accessibilityLabel: string;
}

export function Switch(props: SwitchProps) {
  const { value = false, trackColor, thumbColor, width = 58, height = 32 } = props;
  const styles = getStyles(useTheme(), width, height);

  const position = useSharedValue(Number(value));
  useEffect(() => position.set(withTiming(Number(value), { duration: 300 })), [position, value]);
  const way = width - 1.3 * THUMB;
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * way }] }));

  const onColor = trackColor?.true ?? ColorPalette.darkBlue800;
  const offColor = trackColor?.false ?? ColorPalette.darkBlue300;
  const trackLook = value ? onColor : offColor;
  const thumbLook = (value ? thumbColor?.true : thumbColor?.false) ?? ColorPalette.white;
  return (
    <PressArea
      role="switch"
      aria-checked={value}
      label={props.accessibilityLabel}
      onPress={() => props.onValueChange?.(!value)}
      style={styles.pressArea}
    >
      <View style={[styles.track, { backgroundColor: trackLook, borderColor: trackLook }]}>
        <Animated.View style={[styles.thumb, { backgroundColor: thumbLook }, thumb]} />
      </View>
    </PressArea>
  );
}
