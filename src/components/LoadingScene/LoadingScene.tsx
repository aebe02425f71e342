import { type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, type Text, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/theme';

import { CompactText } from '../CompactText';
import { Overlay, useFade, useScreenReaderFocus } from '../Overlay';
import { getStyles } from './styles';

interface LoadingSceneProps {
  title?: string;
  titleStyle: StyleProp<TextStyle>;
  /** An animated picture. */
  children: ReactNode;
}

/** Covers the window with a night sky and an animated picture while the traveller waits. */
export function LoadingScene(props: LoadingSceneProps) {
  return (
    <Overlay isOnTop>
      <Page {...props} />
    </Overlay>
  );
}

function Page({ title, titleStyle, children }: LoadingSceneProps) {
  const styles = getStyles(useTheme());
  const heading = useRef<Text>(null);
  useScreenReaderFocus(heading);
  const fade = useFade();
  return (
    <Animated.View style={[styles.page, fade]}>
      <ScrollView contentContainerStyle={styles.content}>
        {title !== undefined && (
          <CompactText ref={heading} role="heading" style={[styles.title, titleStyle]}>
            {title}
          </CompactText>
        )}
        {children}
      </ScrollView>
    </Animated.View>
  );
}
