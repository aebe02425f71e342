import { useRef } from 'react';
import { Text } from 'react-native';
import Animated from 'react-native-reanimated';

import { LoadingRing } from '@/assets';
import { useTheme } from '@/theme';

import { Overlay, useFade, useScreenReaderFocus } from '../Overlay';
import { getStyles } from './styles';

interface LoadingPageProps {
  title?: string;
}

/** Covers the window while a request runs, so that the traveller cannot leave the screen. */
export function LoadingPage(props: LoadingPageProps) {
  return (
    <Overlay isOnTop>
      <Page {...props} />
    </Overlay>
  );
}

function Page({ title }: LoadingPageProps) {
  const styles = getStyles(useTheme());
  const text = useRef<Text>(null);
  useScreenReaderFocus(text);
  const fade = useFade();
  return (
    <Animated.View style={[styles.page, fade]}>
      <LoadingRing />
      {title !== undefined && (
        <Text ref={text} style={styles.title}>
          {title}
        </Text>
      )}
    </Animated.View>
  );
}
