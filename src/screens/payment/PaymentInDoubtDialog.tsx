import { InformativeDialog } from '@/components';
import { leavePaymentForHome } from '@/hooks/payment';
import { useLocalization } from '@/localization';
import { CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { openPhoneURL } from '@/model/utilities';

/** For a card that may have been charged: nothing is left to do but to wait. Its button ends the payment on Home. */
export function PaymentInDoubtDialog({ outcome }: { outcome: 'pending' | 'unknown' }) {
  const { localize } = useLocalization();
  const help = [
    { text: localize('paymentDetails.modal.unknown.help.part1') },
    {
      text: localize('paymentDetails.modal.unknown.help.part2'),
      action: () => void openPhoneURL(CALL_CENTRE_PHONE_NUMBER),
    },
    { text: localize('paymentDetails.modal.unknown.help.part3') },
  ];
  return (
    <InformativeDialog
      titleText={localize(`paymentDetails.modal.${outcome}.title`)}
      secondaryText={localize(`paymentDetails.modal.${outcome}.body`)}
      primaryButtonText={localize(`paymentDetails.modal.${outcome}.cta`)}
      onPrimaryButtonPress={leavePaymentForHome}
      linkedText={outcome === 'unknown' ? help : undefined}
    />
  );
}
