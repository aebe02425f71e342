import { InformativeDialog } from '@/components';
import { useLocalization } from '@/localization';
import { CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { openPhoneURL } from '@/model/utilities';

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
          action: () => void openPhoneURL(CALL_CENTRE_PHONE_NUMBER),
        },
        { text: localize('existingEmail.modal.error.message3') },
      ]}
      primaryButtonText={localize('existingEmail.modal.error.cta')}
      onPrimaryButtonPress={onClose}
    />
  );
}
