import { type ReactNode, useRef } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { IconButton } from '../IconButton';
import { Overlay, useFade, useScreenReaderFocus, useSlideUp } from '../Overlay';
import { SheetHandle } from '../SheetHandle';
import { SheetTitle } from './SheetTitle';
import { getStyles } from './styles';

interface AppBottomSheetProps {
  /** Makes the sheet only as tall as its content, not as the window. */
  wrapContent?: boolean;
  title?: string;
  titleAccessibilityText?: string;
  /** Only shown with a title. */
  subtitle?: string;
  /** Only shown without title and subtitle. */
  customHeaderView?: ReactNode;
  /** Long content needs its own scroll view. */
  children?: ReactNode;
  onDismiss: () => void;
}

/** A panel that slides up from the bottom edge. It is closed by its button, a tap beside it or the back key. */
export function AppBottomSheet(props: AppBottomSheetProps) {
  return (
    <Overlay onBackKey={props.onDismiss}>
      <Sheet {...props} />
    </Overlay>
  );
}

function Sheet(props: AppBottomSheetProps) {
  const { wrapContent = false, title, subtitle, customHeaderView, children, onDismiss } = props;
  const { localize } = useLocalization();
  const insets = useSafeAreaInsets();
  const styles = getStyles(useTheme(), insets.top, insets.bottom);
  const closeButton = useRef<View>(null);
  useScreenReaderFocus(closeButton);

  const dim = useFade();
  const { slide, onLayout } = useSlideUp(useWindowDimensions().height);

  return (
    <>
      <Animated.View style={[styles.backdrop, dim]}>
        <Pressable style={styles.backdrop} onPress={onDismiss} tabIndex={-1} aria-hidden />
      </Animated.View>
      <View style={styles.room}>
        <Animated.View
          role="dialog"
          aria-label={props.titleAccessibilityText ?? title}
          onLayout={onLayout}
          style={[styles.sheet, !wrapContent && styles.filling, slide]}
        >
          <SheetHandle />
          <View style={styles.close}>
            <IconButton
              ref={closeButton}
              icon="close"
              label={localize('bottomSheet.close')}
              onPress={onDismiss}
            />
          </View>
          {title === undefined && subtitle === undefined && customHeaderView}
          {title !== undefined && <SheetTitle {...props} title={title} />}
          <View style={[styles.content, !wrapContent && styles.filling]}>{children}</View>
        </Animated.View>
      </View>
    </>
  );
}
