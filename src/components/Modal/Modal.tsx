import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { baseTheme, useTheme } from '@/theme';

import { Overlay, useFade, usePresence } from '../Overlay';
import { getStyles } from './styles';

interface ModalProps {
  children?: ReactNode;
  /** Buttons below the content. They stay visible while it scrolls. */
  footer?: ReactNode;
  /** Without a width, the box is as wide as the window, except for a margin. */
  width?: number;
  padding?: number;
  /** The name of the box for screen readers. */
  label?: string;
  onBackKey?: () => void;
  isOnTop?: boolean;
}

/** A white box over the dimmed screen. Content that is too long for the window scrolls inside. */
export function Modal({ onBackKey, isOnTop, ...box }: ModalProps) {
  return (
    <Overlay onBackKey={onBackKey} isOnTop={isOnTop}>
      <Box {...box} />
    </Overlay>
  );
}

function Box({ children, footer, width, padding = baseTheme.spacing.xxl, label }: ModalProps) {
  const insets = useSafeAreaInsets();
  // Large text needs more room, so the padding shrinks.
  const scale = Math.max(1, useWindowDimensions().fontScale);
  const styles = getStyles(useTheme(), width, padding / scale, insets.top, insets.bottom);
  const presence = usePresence();
  const dim = useFade();
  const box = useAnimatedStyle(() => ({
    // The box becomes opaque long before the screen is fully dimmed, so that the text behind does not show through.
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
