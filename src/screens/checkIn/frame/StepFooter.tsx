/*
 * Draws a bar with a single button, lifted off the page by a shadow.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, ShadowView } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { Shadows, useTheme } from '@/theme';

import { getStyles } from './styles';

interface StepFooterProps {
  text: TextKey;
  onPress: () => void;
}

/** Keeps the button of a step visible below a long page. */
export function StepFooter({ text, onPress }: StepFooterProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The larger of the inset and 20 is used, not their sum: an inset of 34 gives 34, and one of 0
  // still leaves 20.
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      shadow={Shadows.elevation5}
      style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}
    >
      <Button text={localize(text)} onPress={onPress} />
    </ShadowView>
  );
}
