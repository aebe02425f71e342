/*
 * Draws a sample cart summary whose form and total follow the state of the playground, so other
 * samples can change it while it is shown.
 */
import { AmountCurrencyVariant } from '@/model/amounts';
import { noop } from '@/model/utilities';
import { CartSummary } from '@/widgets/cart';

import { usePlaygroundScreen } from './usePlaygroundScreen';

/** Shown below the gallery if it is switched on there. */
export function CartBar() {
  const summaryCart = usePlaygroundScreen('summaryCart');
  // Each step adds 42.5, so a stepper at 2 gives 888.88 + 85 = 973.88.
  const totalPrice = 888.88 + usePlaygroundScreen('stepperValue') * 42.5;
  // This return must stay below both hooks, because React needs the same hooks in each render.
  if (summaryCart === 'Hide') return null;
  if (summaryCart === 'Regular') {
    return (
      <CartSummary
        totalTitle="Total (taxes incl.)"
        totalPrice={totalPrice}
        currencyCode={AmountCurrencyVariant.USD}
        buttonTitle="Pay"
        onButtonTap={noop}
      />
    );
  }
  return (
    <CartSummary
      isOnPaymentPage
      totalTitle="Total"
      totalPrice={totalPrice}
      currencyCode={AmountCurrencyVariant.CAD}
      buttonTitle="Complete Payment"
      onButtonTap={noop}
    />
  );
}
