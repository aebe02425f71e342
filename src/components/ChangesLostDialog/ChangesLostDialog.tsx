import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

/** Shown after an `UnsavedChangesLost` error, if the traveller had added something to the booking. */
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
