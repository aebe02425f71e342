/*
 * Builds a dialog whose message is three localized pieces, of which only the middle one has an
 * action: pressing it dials the call centre. The component holds no state, so the caller decides
 * when it is mounted and must remove it in `onClose`.
 */
import { InformativeDialog } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';

/** Shown if another member already uses the e-mail address that the traveller has entered. */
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
