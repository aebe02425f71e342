import { InformativeDialog } from '@/components';
import { useLocalization } from '@/localization';
import { CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { openPhoneURL } from '@/model/utilities';

interface FormerNameDialogProps {
  name: string | undefined;
  onClose: () => void;
}

/** Tells new members which name their account has. Only the call centre can correct it. */
export function FormerNameDialog({ name, onClose }: FormerNameDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('accountCreated.formerName.title')}
      linkedText={[
        { text: localize('accountCreated.formerName.body', { name }) },
        {
          text: localize('dialer.modal.callCentreNumber'),
          action: () => void openPhoneURL(CALL_CENTRE_PHONE_NUMBER),
        },
      ]}
      primaryButtonText={localize('accountCreated.continueCTA')}
      onPrimaryButtonPress={onClose}
    />
  );
}
