import { InformativeDialog } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';

interface FormerNameDialogProps {
  name: string | undefined;
  onClose: () => void;
}

/** Tells new members that their account has the name from an earlier attempt to join. Only the call centre can correct it. */
export function FormerNameDialog({ name, onClose }: FormerNameDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('accountCreated.formerName.title')}
      linkedText={[
        { text: localize('accountCreated.formerName.body', { name }) },
        {
          text: localize('dialer.modal.callCentreNumber'),
          action: dialCallCentre,
        },
      ]}
      primaryButtonText={localize('accountCreated.continueCTA')}
      onPrimaryButtonPress={onClose}
    />
  );
}
