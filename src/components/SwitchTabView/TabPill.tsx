import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/theme';

import { CompactText } from '../CompactText';
import { PressArea } from '../PressArea';
import type { getStyles } from './styles';

export interface Tab {
  /** Identifies the tab. */
  index: number;
  title: string;
  /** Read out instead of the title. */
  accessibleTitle?: string;
  selectedColor?: string;
}

interface TabPillProps {
  tab: Tab;
  isSelected: boolean;
  styles: ReturnType<typeof getStyles>;
  onPress: () => void;
}

export function TabPill({ tab, isSelected, styles, onPress }: TabPillProps) {
  const theme = useTheme();
  const fill = useSharedValue(Number(isSelected));
  useEffect(() => fill.set(withTiming(Number(isSelected), { duration: 150 })), [fill, isSelected]);
  const fillStyle = useAnimatedStyle(() => ({ opacity: fill.get() }));
  return (
    <PressArea
      role="switch"
      aria-checked={isSelected}
      label={tab.accessibleTitle ?? tab.title}
      onPress={onPress}
      style={styles.pressArea}
    >
      <View style={styles.pill}>
        <Animated.View
          style={[
            styles.fill,
            { backgroundColor: tab.selectedColor ?? theme.colors.brand },
            fillStyle,
          ]}
        />
        <CompactText style={[styles.title, isSelected && styles.selectedTitle]}>
          {tab.title}
        </CompactText>
      </View>
    </PressArea>
  );
}
