import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

export function OfflineModal({ onPrimaryButtonPress }: { onPrimaryButtonPress: () => void }) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('offline.modal.title')}
      secondaryText={localize('offline.modal.message')}
      primaryButtonText={localize('offline.modal.gotItCta')}
      onPrimaryButtonPress={onPrimaryButtonPress}
    />
  );
}
