import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

/** For `TripUnavailable`, when a message is pressed. */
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
