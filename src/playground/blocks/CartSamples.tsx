/*
 * Shows the cart widgets: a chooser for the summary bar, three cart summaries and two payment
 * accordions. The chooser writes to the playground screen's shared state, whereas the summaries
 * count confirmations locally. The first summary also contains a breakdown, fed by a sample cart
 * that combines a calculated cart with hand-made journeys.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchTabView } from '@/components';
import { useLocalization } from '@/localization';
import { getCart, getPriceDetails } from '@/model/cart';
import { PriceDetailsType, ShoppingCartType } from '@/model/enumerations';
import type { Booking, ShoppingCart } from '@/model/records';
import { CartSummary, CartSummaryBreakdown, PaymentReviewAccordion } from '@/widgets/cart';

import { Block } from '../Block';
import { changePlayground, usePlaygroundScreen } from '../usePlaygroundScreen';

/**
 * These two types label the sample fees and also name what the breakdown should show, so both uses
 * need to stay in step.
 */
const { Baggage, DodudIruvova } = PriceDetailsType;

/**
 * A title is also the stored value: a press writes it to summaryCart, and the selected tab is
 * found by comparing titles. Renaming a tab therefore changes the value that readers of that state
 * receive.
 */
const TABS = [
  { index: 0, title: 'Hide' },
  { index: 1, title: 'Regular' },
  { index: 2, title: 'Payment' },
] as const;

/** Chooses the bar below the gallery. */
export function SummaryCart() {
  // A value that matches no title selects the first tab, Hide.
  const summaryCart = usePlaygroundScreen('summaryCart');
  return (
    <Block title="Summary Cart">
      <SwitchTabView
        tabs={TABS}
        selectedTab={TABS.find(({ title }) => title === summaryCart) ?? TABS[0]}
        onTabSelect={({ title }) => changePlayground({ summaryCart: title })}
      />
    </Block>
  );
}

/**
 * The three summaries cover different cases: one with a breakdown under a page of fixed height,
 * one with negative money and points, and one for the payment page with its button disabled.
 */
export function CartBars() {
  const { localize } = useLocalization();
  const [confirmed, setConfirmed] = useState(0);
  // Passing the function itself lets React build the cart for the first render only. Calling it
  // here would build a new cart on each render and throw it away.
  const [cart] = useState(makeCart);
  // Counts from the latest value, so two presses before the next render still add two.
  const confirm = () => setConfirmed(count => count + 1);
  return (
    <Block title={`Cart Summary, confirmed: ${confirmed}`}>
      <View style={styles.screen}>
        <View style={styles.page} />
        <CartSummary
          totalTitle={localize('summary.cart.bags.total')}
          totalPrice={1234.5}
          currencyCode="CAD"
          buttonTitle={localize('summary.cart.cta.confirm')}
          onButtonTap={confirm}
        >
          <CartSummaryBreakdown
            title={localize('summary.cart.bags.title')}
            shoppingCart={cart}
            priceDetailsTypes={[Baggage, DodudIruvova]}
          />
        </CartSummary>
      </View>
      <CartSummary
        totalTitle={localize('paymentDetails.summaryCart.title')}
        totalPrice={-42.5}
        totalPoints={-9500}
        currencyCode="USD"
        showChangeFeeMessage
        buttonTitle={localize('bundleSelection.summaryCta')}
        onButtonTap={confirm}
      />
      <CartSummary
        isOnPaymentPage
        totalTitle={localize('paymentDetails.summaryCart.title')}
        totalPrice={888.88}
        currencyCode="CAD"
        buttonTitle={localize('paymentDetails.summaryCart.cta')}
        isButtonEnabled={false}
        onButtonTap={confirm}
      />
    </Block>
  );
}

/**
 * Totals are finished text while the parts are numbers, so they must be kept in agreement by hand:
 * 280 + 20 gives $300.00, and the single -25 gives -$25.00.
 */
export function PaymentReviewLines() {
  return (
    <Block title="Payment Review Accordion" look="white">
      <PaymentReviewAccordion
        item="Air Transportation Charges"
        total="$300.00"
        subItems={[
          { name: 'Base Fare (2 x $140)', cost: 280 },
          { name: 'Airport Improvement Fee x 2', cost: 20 },
        ]}
      />
      <PaymentReviewAccordion
        item="Departing flight"
        total="-$25.00"
        totalPoints={9500}
        subItems={[{ name: 'Baggage', cost: -25 }]}
      />
    </Block>
  );
}

/** A cart with bags for two flights, and a credit for a carry-on bag. */
function makeCart(): ShoppingCart {
  const booking: Booking = {
    currencyCode: 'CAD',
    comments: [],
    contacts: [],
    passengers: [],
    journeys: [],
    payments: [],
  };
  // The booking serves as its own committed snapshot, so the two can't differ.
  const snapshot = { committedSnapshot: booking };
  const cart = getCart({ booking, snapshot, shoppingCartType: ShoppingCartType.BookingManagement });
  // Common to both journeys and spread first, after which each adds its own charges and credits.
  const sections = { bundleCharges: [], hasCharges: true, hasCredits: true };
  const checkedBags = getPriceDetails(Baggage, [
    { feeCode: '1BG', amount: 600, count: 2 },
    { feeCode: 'HST', amount: 47.25, count: 1 },
  ]);
  const carryOn = getPriceDetails(DodudIruvova, [{ feeCode: 'BDL', amount: 25, count: 1 }]);
  // Has the same type and fee code as the carry-on charge; the negative amount is what makes it a
  // credit.
  const credit = getPriceDetails(DodudIruvova, [{ feeCode: 'BDL', amount: -37.75, count: 1 }]);
  // The journeys replace those of the calculated cart. Its other fields stay as getCart derived
  // them from the empty booking, so they don't take these fees into account.
  return {
    ...cart,
    journeys: [
      { ...sections, charges: [checkedBags], credits: [credit], isDepartingJourney: true },
      { ...sections, charges: [carryOn], credits: [], isDepartingJourney: false },
    ],
  };
}

/**
 * The page takes whatever the summary leaves of the 480, which holds the summary at the bottom of
 * the box.
 */
const styles = StyleSheet.create({
  screen: { height: 480 },
  page: { flex: 1 },
});
