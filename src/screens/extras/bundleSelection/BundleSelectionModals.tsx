import { ChangesLostDialog, InformativeDialog, LoadingPage, Modals } from '@/components';
import { useLocalization } from '@/localization';
import { BundleSelectionSheet } from '@/widgets/bundles';

import { ExtrasModal } from '../frame';
import { BundleSelectionModal } from './bundleSelectionModal';
import type { useBundleSelection } from './useBundleSelection';

interface BundleSelectionModalsProps {
  screen: ReturnType<typeof useBundleSelection>;
}

export function BundleSelectionModals({ screen }: BundleSelectionModalsProps) {
  const { localize } = useLocalization();
  const { currentBundle, closeModal } = screen;
  return (
    <Modals
      modals={{
        [ExtrasModal.Loading]: () => <LoadingPage title={localize('bundleSelection.loading')} />,
        [ExtrasModal.ChangesLost]: () => <ChangesLostDialog onClose={screen.onChangesLostClose} />,
        [BundleSelectionModal.PassengerPrepucharsed]: () => (
          <InformativeDialog
            titleText={localize('bundleSelection.passengerPrepucharsed.modal.title')}
            secondaryText={localize('bundleSelection.passengerPrepucharsed.modal.body')}
            primaryButtonText={localize('bundleSelection.passengerPrepucharsed.modal.gotItCta')}
            onPrimaryButtonPress={closeModal}
          />
        ),
        [BundleSelectionModal.PassengerAlreadySelected]: () => (
          <InformativeDialog
            titleText={localize('bundleSelection.passengerAlreadySelected.modal.title')}
            secondaryText={localize('bundleSelection.passengerAlreadySelected.modal.body')}
            primaryButtonText={localize('bundleSelection.passengerAlreadySelected.modal.gotItCta')}
            onPrimaryButtonPress={closeModal}
          />
        ),
        [BundleSelectionModal.BundleInfoSheet]: () =>
          currentBundle && (
            <BundleSelectionSheet
              bundles={screen.bundles}
              currentBundle={currentBundle}
              setCurrentBundle={screen.setCurrentBundle}
              onDismiss={closeModal}
            />
          ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
