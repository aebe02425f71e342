import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import {
  AppBar,
  ChangesLostDialog,
  LoadingPage,
  Modals,
  Title,
  useHeaderFocus,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { CartSummary, CartSummaryBreakdown } from '@/widgets/cart';

import { ExtrasModal } from '../frame';
import { getStyles } from './styles';
import type { BagChoiceState } from './useBagChoice';

interface BagChoiceFrameProps<OwnModal extends string> {
  choice: BagChoiceState<OwnModal>;
  title: TextKey;
  loadingTitle: TextKey;
  /** If missing, the app bar has no info button. */
  onInfoPress?: () => void;
  ownModals?: Record<OwnModal, () => ReactNode>;
  children: ReactNode;
}

/** The app bar, price summary and modals that both bag screens have in common. `children` is the content between them. */
export function BagChoiceFrame<OwnModal extends string = never>({
  choice,
  title,
  loadingTitle,
  onInfoPress,
  ownModals,
  children,
}: BagChoiceFrameProps<OwnModal>) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { frame, shoppingCart } = choice;
  useScreenLog(choice.screen, { JourneyKey: choice.bags.journeyKey });
  const header = useHeaderFocus();
  const modals: Partial<Record<string, () => ReactNode>> = {
    ...ownModals,
    [ExtrasModal.Loading]: () => <LoadingPage title={localize(loadingTitle)} />,
    [ExtrasModal.ChangesLost]: () => <ChangesLostDialog onClose={frame.onChangesLostClose} />,
  };
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant="BackClose"
        leftIcons={[{ onPress: choice.onBackPress }]}
        rightIcons={
          onInfoPress
            ? [
                {
                  icon: 'question_mark',
                  localizableAccessibilityLabelKey:
                    'checkedBaggage.questionMark.icon.accessibility.label',
                  onPress: onInfoPress,
                },
              ]
            : null
        }
      >
        <Title ref={header} title={localize(title)} />
      </AppBar>
      <ScrollView
        tabIndex={0}
        style={styles.page}
        contentContainerStyle={styles.content}
        bounces={false}
      >
        {children}
      </ScrollView>
      <CartSummary
        totalTitle={localize('summary.cart.bags.total')}
        totalPrice={choice.totalFees}
        currencyCode={choice.currencyCode}
        buttonTitle={localize('summary.cart.cta.confirm')}
        onButtonTap={choice.onConfirm}
      >
        <CartSummaryBreakdown
          title={localize('summary.cart.bags.title')}
          shoppingCart={shoppingCart}
          priceDetailsTypes={choice.priceDetailsTypes}
        />
      </CartSummary>
      <Modals
        modals={modals}
        currentModal={frame.currentModal}
        error={frame.error}
        onErrorClose={frame.onErrorClose}
      />
    </View>
  );
}
