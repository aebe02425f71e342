/*
 * Draws the page where travellers sign in, join or continue as a guest, below a picture as wide as
 * the window. The three actions come from `useGatingScreen`, while this component adds the layout
 * and two effects on entry. The page first jumps down without animation, then its content slides
 * up and fades in.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '@/assets';
import { Button, HeadingText, ScreenStatusBar, useStatusBarKey } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';
import { useGatingScreen } from './useGatingScreen';

/** On a small phone, the page is first scrolled down by up to this much, so that the buttons are visible below the picture. */
const FIRST_SCROLL = 200;

export function GatingScreen() {
  const { localize } = useLocalization();
  const insets = useSafeAreaInsets();
  const styles = getStyles(useTheme(), insets.top, insets.bottom);
  const { width } = useWindowDimensions();
  const { signIn, joinQuilora, continueAsGuest } = useGatingScreen();

  const page = useRef<ScrollView>(null);
  // A layout effect runs before the page is first painted, so the jump isn't seen. A page that
  // overflows by 120 points moves by 120, and one that fits stays where it is.
  useLayoutEffect(() => page.current?.scrollTo({ y: FIRST_SCROLL, animated: false }), []);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar key={useStatusBarKey()} mode="dark" />
      <ScrollView ref={page} contentContainerStyle={styles.page} bounces={false}>
        <Picture name="background_gating" width={width} />
        <Animated.View style={[styles.content, useSlideInStyle()]}>
          <HeadingText title={localize('gating.title')} style={styles.title} />
          <Text
            aria-label={localize('gating.descriptionAccessibilityText')}
            style={styles.description}
          >
            {localize('gating.description')}
          </Text>
          <Button text={localize('gating.signInButton')} onPress={signIn} />
          <Button
            variant="secondary"
            mode="dark"
            text={localize('gating.joinQuiloraButton')}
            accessibilityText={localize('gating.joinQuiloraAccessibilityText')}
            accessibilityRole="link"
            onPress={joinQuilora}
          />
          <Button
            variant="tertiary"
            mode="dark"
            text={localize('gating.guestButton')}
            onPress={continueAsGuest}
          />
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/**
 * Opacity and position both follow one shared value, so they stay in step.
 */
function useSlideInStyle() {
  const presence = useSharedValue(0);
  useEffect(() => {
    // This easing overshoots: the value peaks near 1.07, which lifts the content about 20 points
    // above its place before it settles at 1.
    presence.set(withTiming(1, { duration: 1000, easing: Easing.elastic(1) }));
  }, [presence]);
  // At 0 the content is invisible and 300 points low, and at 0.5 it is half opaque and 150 points
  // low.
  return useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: 300 * (1 - presence.get()) }],
  }));
}
