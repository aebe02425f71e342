import { InformativeDialog } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';

interface PaymentInDoubtDialogProps {
  outcome: 'pending' | 'unknown';
  onClose: () => void;
}

/**
 * Shown if a payment or refund is pending or lost, or if its outcome is unknown. The traveller can only wait, or ask the airline.
 */
export function PaymentInDoubtDialog({ outcome, onClose }: PaymentInDoubtDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize(`paymentDetails.modal.${outcome}.title`)}
      secondaryText={localize(`paymentDetails.modal.${outcome}.body`)}
      primaryButtonText={localize(`paymentDetails.modal.${outcome}.cta`)}
      onPrimaryButtonPress={onClose}
      linkedText={[
        { text: localize('paymentDetails.modal.unknown.help.part1') },
        {
          text: localize('paymentDetails.modal.unknown.help.part2'),
          action: dialCallCentre,
        },
        { text: localize('paymentDetails.modal.unknown.help.part3') },
      ]}
    />
  );
}
