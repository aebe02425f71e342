import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { IconButton } from '@/components';

export const OPENING_MS = 200;

interface ChevronButtonProps {
  /** The name of what the button opens and closes. */
  title: string;
  isOpen: boolean;
  /** The content opens above the button, not below it. */
  opensUpwards?: boolean;
  size?: number;
  onPress: () => void;
}

export function ChevronButton({
  title,
  isOpen,
  opensUpwards = false,
  size = 12,
  onPress,
}: ChevronButtonProps) {
  const pointsUp = isOpen !== opensUpwards;
  const turn = useSharedValue(Number(pointsUp));
  useEffect(
    () => turn.set(withTiming(Number(pointsUp), { duration: OPENING_MS })),
    [turn, pointsUp],
  );
  const rotation = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-180 * turn.get()}deg` }],
  }));
  return (
    <Animated.View style={rotation}>
      <IconButton
        icon="chevron_small_down"
        size={size}
        label={title}
        aria-expanded={isOpen}
        onPress={onPress}
      />
    </Animated.View>
  );
}
