import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

/** Shown if a pressed notification does not lead to a trip, or if its trip is no longer available. */
export function FlightUnavailableDialog({ onClose }: { onClose: () => void }) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('flightunavailable.modal.title')}
      secondaryText={localize('flightunavailable.modal.message')}
      primaryButtonText={localize('flightunavailable.modal.OkCta')}
      onPrimaryButtonPress={onClose}
    />
  );
}
