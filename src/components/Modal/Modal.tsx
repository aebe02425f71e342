import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { baseTheme, useTheme } from '@/theme';

import { Overlay, useFade, usePresence } from '../Overlay';
import { getStyles } from './styles';

interface ModalProps {
  children?: ReactNode;
  /** Buttons that stay in sight below what scrolls. */
  footer?: ReactNode;
  /** Without it the box fills the window's width but for a margin. */
  width?: number;
  padding?: number;
  /** How a screen reader calls the box. */
  label?: string;
  onBackKey?: () => void;
  isOnTop?: boolean;
}

/** A white box over the dimmed screen. What is too long for the window scrolls inside. */
export function Modal({ onBackKey, isOnTop, ...box }: ModalProps) {
  return (
    <Overlay onBackKey={onBackKey} isOnTop={isOnTop}>
      <Box {...box} />
    </Overlay>
  );
}

function Box({ children, footer, width, padding = baseTheme.spacing.xxl, label }: ModalProps) {
  const insets = useSafeAreaInsets();
  // Large text takes the room of the margins.
  const scale = Math.max(1, useWindowDimensions().fontScale);
  const styles = getStyles(useTheme(), width, padding / scale, insets.top, insets.bottom);
  const presence = usePresence();
  const dim = useFade();
  const box = useAnimatedStyle(() => ({
    // Solid long before the screen is dim: nobody can read two texts on top of each other.
    opacity: Math.min(1, 3 * presence.get()),
    transform: [{ scale: 0.94 + 0.06 * presence.get() }],
  }));
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.dim, dim]} />
      <Animated.View role="dialog" aria-label={label} style={[styles.box, box]}>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={[styles.content, !!footer && styles.aboveFooter]}
          bounces={false}
        >
          {children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </Animated.View>
    </View>
  );
}
