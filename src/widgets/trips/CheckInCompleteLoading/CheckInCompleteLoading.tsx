import { useRef } from 'react';
import { ScrollView, type Text } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { WalkToGate } from '@/assets';
import { CompactText, LoadingText, Overlay, usePresence, useReadFirst } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface CheckInCompleteLoadingProps {
  title: string;
  subtitle: string;
}

/** Covers the window after a check-in, as long as the boarding passes are awaited. */
export function CheckInCompleteLoading(props: CheckInCompleteLoadingProps) {
  return (
    <Overlay isOnTop>
      <Page {...props} />
    </Overlay>
  );
}

function Page({ title, subtitle }: CheckInCompleteLoadingProps) {
  const styles = getStyles(useTheme());
  const heading = useRef<Text>(null);
  useReadFirst(heading);
  const presence = usePresence();
  const fade = useAnimatedStyle(() => ({ opacity: presence.get() }));
  return (
    <Animated.View style={[styles.page, fade]}>
      <ScrollView contentContainerStyle={styles.content}>
        <CompactText ref={heading} role="heading" style={styles.title}>
          {title}
        </CompactText>
        <LoadingText style={styles.subtitle}>{subtitle}</LoadingText>
        <WalkToGate />
      </ScrollView>
    </Animated.View>
  );
}
