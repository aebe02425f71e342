import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

/** Says that unsaved changes of the booking are lost. */
export function ChangesLostDialog({ onClose }: { onClose: () => void }) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('changesLostDialog.title')}
      secondaryText={localize('changesLostDialog.body')}
      primaryButtonText={localize('error.defaultButton')}
      onPrimaryButtonPress={onClose}
    />
  );
}
