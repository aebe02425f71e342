import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, ShadowView, SheetHandle, TextColumn } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { Shadows, useTheme } from '@/theme';

import { ChevronButton } from '../ChevronButton';
import { CartDrawer } from './CartDrawer';
import { CartTotal, type CartTotalProps, getCartSummaryTitle } from './CartTotal';
import { getStyles } from './styles';

/**
 * After a press, further presses are ignored for this long. Ignored presses do not extend this time. Otherwise, fast tapping would
 * block the button.
 */
const PRESS_PAUSE_MS = 500;
const BOTTOM_PADDING = 34;

interface CartSummaryProps extends CartTotalProps {
  buttonTitle: string;
  isButtonEnabled?: boolean;
  onButtonTap: () => void;
  /** The content of the drawer above the bar. Without it, there is no drawer. */
  children?: ReactNode;
  contentHorizontalPadding?: number;
  contentBottomPadding?: number;
  startExpanded?: boolean;
}

/**
 * The bar at the bottom of a screen, with the total and the main button. Put it below the page, in the same column: its drawer
 * takes space from the page, and scrolls if there is too little.
 */
export function CartSummary(props: CartSummaryProps) {
  const { children, startExpanded = false, isOnPaymentPage = false } = props;
  const { contentHorizontalPadding = 20, contentBottomPadding = 34 } = props;
  const styles = getStyles(useTheme());
  const paddingBottom = Math.max(BOTTOM_PADDING, useSafeAreaInsets().bottom);
  const [isOpen, setIsOpen] = useState(startExpanded);
  const onButtonTap = useLatestCallback(props.onButtonTap);
  const lastPress = useRef(-Infinity);
  function pressButton() {
    const now = performance.now();
    if (now - lastPress.current < PRESS_PAUSE_MS) return;
    lastPress.current = now;
    // A busy phone may deliver several presses at once. The changes of the earlier presses must be rendered before this one
    // continues.
    setTimeout(onButtonTap);
  }
  const hasDrawer = Boolean(children);
  const canToggle = hasDrawer && !isOnPaymentPage;
  return (
    <View style={styles.column}>
      {hasDrawer && (
        <CartDrawer
          isOpen={isOpen}
          contentStyle={{
            paddingHorizontal: contentHorizontalPadding,
            paddingBottom: contentBottomPadding,
          }}
        >
          {children}
        </CartDrawer>
      )}
      <ShadowView
        shadow={Shadows.elevation3SummaryCart}
        style={[styles.bar, hasDrawer && styles.roundedBar, { paddingBottom }]}
      >
        {canToggle && <SheetHandle />}
        <View style={styles.row}>
          {canToggle && (
            <>
              <ChevronButton
                title={getCartSummaryTitle(props)}
                isOpen={isOpen}
                opensUpwards
                size={16}
                onPress={() => setIsOpen(!isOpen)}
              />
              <View style={styles.divider} />
            </>
          )}
          <CartTotal {...props} />
          <TextColumn width={120} style={isOnPaymentPage ? styles.paymentButton : styles.button}>
            <Button
              text={props.buttonTitle}
              variant={isOnPaymentPage ? 'primary' : 'secondary'}
              enabled={props.isButtonEnabled}
              onPress={pressButton}
            />
          </TextColumn>
        </View>
      </ShadowView>
    </View>
  );
}
