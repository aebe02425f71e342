import { InformativeDialog } from '@/components';
import { leavePaymentForHome } from '@/hooks/payment';
import { useLocalization } from '@/localization';

/** For a card that may have been charged: nothing is left to do but to wait. Its button ends the payment on Home. */
export function PaymentInDoubtDialog({ outcome }: { outcome: 'pending' | 'unknown' }) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize(`paymentDetails.modal.${outcome}.title`)}
      secondaryText={localize(`paymentDetails.modal.${outcome}.body`)}
      primaryButtonText={localize(`paymentDetails.modal.${outcome}.cta`)}
      onPrimaryButtonPress={leavePaymentForHome}
    />
  );
}
