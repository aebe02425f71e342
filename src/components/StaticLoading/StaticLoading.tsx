import { Text } from 'react-native';
import Animated from 'react-native-reanimated';

import { Picture, type PictureName } from '@/assets';
import { useTheme } from '@/theme';

import { LoadingText } from '../LoadingText';
import { Overlay, useFade } from '../Overlay';
import { getStyles } from './styles';

interface StaticLoadingProps {
  title: string;
  subtitle?: string;
  image?: PictureName;
  animateTitle?: boolean;
  animateSubtitle?: boolean;
}

/** Fills the window while a long task runs, or confirms its success before the next screen opens. */
export function StaticLoading(props: StaticLoadingProps) {
  return (
    <Overlay isOnTop>
      <Page {...props} />
    </Overlay>
  );
}

function Page(props: StaticLoadingProps) {
  const { title, subtitle, image = 'walking_suit', animateTitle, animateSubtitle } = props;
  const styles = getStyles(useTheme());
  const fade = useFade();
  const Title = animateTitle ? LoadingText : Text;
  const Subtitle = animateSubtitle ? LoadingText : Text;
  return (
    <Animated.View style={[styles.page, fade]}>
      <Title style={styles.title}>{title}</Title>
      {subtitle !== undefined && <Subtitle style={styles.subtitle}>{subtitle}</Subtitle>}
      <Picture name={image} />
    </Animated.View>
  );
}
