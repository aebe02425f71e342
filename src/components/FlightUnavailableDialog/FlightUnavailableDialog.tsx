import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

/** Shown after a `TripUnavailable` error, when the traveller has pressed a notification. */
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
