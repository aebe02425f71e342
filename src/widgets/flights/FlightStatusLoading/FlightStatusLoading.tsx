import { useRef } from 'react';
import { ScrollView, type Text } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { FlightThroughClouds } from '@/assets';
import { CompactText, Overlay, usePresence, useReadFirst } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface FlightStatusLoadingProps {
  title?: string;
}

/** Covers the window while flights are looked up. */
export function FlightStatusLoading(props: FlightStatusLoadingProps) {
  return (
    <Overlay isOnTop>
      <Page {...props} />
    </Overlay>
  );
}

function Page({ title }: FlightStatusLoadingProps) {
  const styles = getStyles(useTheme());
  const heading = useRef<Text>(null);
  useReadFirst(heading);
  const presence = usePresence();
  const fade = useAnimatedStyle(() => ({ opacity: presence.get() }));
  return (
    <Animated.View style={[styles.page, fade]}>
      <ScrollView contentContainerStyle={styles.content}>
        {title !== undefined && (
          <CompactText ref={heading} role="heading" style={styles.title}>
            {title}
          </CompactText>
        )}
        <FlightThroughClouds />
      </ScrollView>
    </Animated.View>
  );
}
