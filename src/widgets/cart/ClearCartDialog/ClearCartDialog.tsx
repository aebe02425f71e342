import { InformativeDialog } from '@/components';
import { useLocalization } from '@/localization';

interface ClearCartDialogProps {
  onCancel: () => void;
  onAccept: () => void;
}

/** Asks the traveller before items are lost that were added to a booking but not paid. */
export function ClearCartDialog({ onCancel, onAccept }: ClearCartDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('paymentDetails.modal.close.title')}
      secondaryText={localize('paymentDetails.modal.close.body')}
      primaryButtonText={localize('paymentDetails.modal.close.primaryCta')}
      onPrimaryButtonPress={onCancel}
      secondaryButtonText={localize('paymentDetails.modal.close.secondaryCta')}
      onSecondaryButtonPress={onAccept}
      isHorizontalCTAs
    />
  );
}
