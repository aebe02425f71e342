import { InformativeDialog } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';

/** Another member has the e-mail address that somebody wants to use. */
export function ExistingEmailDialog({ onClose }: { onClose: () => void }) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('existingEmail.modal.error.title')}
      linkedText={[
        { text: localize('existingEmail.modal.error.message1') },
        {
          text: localize('existingEmail.modal.error.message2'),
          action: dialCallCentre,
        },
        { text: localize('existingEmail.modal.error.message3') },
      ]}
      primaryButtonText={localize('existingEmail.modal.error.cta')}
      onPrimaryButtonPress={onClose}
    />
  );
}
