/*
 * Turns the state of the retrieve-booking hook into what lies over the screen: a loading page, one
 * of three dialogs, or an error. The component keeps no modal state of its own.
 * `screen.currentModal` selects an entry of the map given to `Modals`, and button presses go back
 * through the hook's callbacks, which change that state and so cause the next render.
 */
import { InformativeDialog, LoadingPage, Modals } from '@/components';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { settings } from '@/platform/settings';

import { RetrieveBookingModal } from './retrieveBookingModal';
import type { useRetrieveBookingScreen } from './useRetrieveBookingScreen';

interface RetrieveBookingModalsProps {
  /**
   * Derived from the hook, so a field that is renamed or removed there shows up here as a type
   * error.
   */
  screen: ReturnType<typeof useRetrieveBookingScreen>;
}

export function RetrieveBookingModals({ screen }: RetrieveBookingModalsProps) {
  const { localize } = useLocalization();
  // Spread into all three dialogs, so they share one label and close in the same way: the press
  // sets `currentModal` to null.
  const button = {
    primaryButtonText: localize('myTrips.retrieveBooking.modal.ctaButton'),
    onPrimaryButtonPress: screen.onModalPrimaryCtaPress,
  };
  return (
    <Modals
      modals={{
        // Has no button, unlike the dialogs, so the traveller gets no control here to end the
        // loading state.
        [RetrieveBookingModal.Loading]: () => (
          <LoadingPage title={localize('myTrips.retrieveBooking.loadingSpinner.title')} />
        ),
        [RetrieveBookingModal.PastBooking]: () => (
          <InformativeDialog
            titleText={localize('myTrips.retrieveBooking.modal.pastBookingTitle')}
            {...button}
            linkedText={[
              { text: localize('myTrips.retrieveBooking.modal.pastBookingBodyText') },
              {
                text: settings.hosts.airline,
                // Opening the browser leaves `currentModal` as it is, so the hook's state still
                // holds `PastBooking` when the traveller comes back.
                action: () => openBrowser(BrowserLink.FlyBrevan),
              },
            ]}
          />
        ),
        [RetrieveBookingModal.ExistingBooking]: () => (
          <InformativeDialog
            titleText={localize('myTrips.retrieveBooking.modal.existingBookingTitle')}
            secondaryText={localize('myTrips.retrieveBooking.modal.existingBookingBodyText')}
            {...button}
          />
        ),
        [RetrieveBookingModal.Info]: () => (
          <InformativeDialog
            titleText={localize('myTrips.retrieveBooking.modal.infoTitle')}
            secondaryText={localize('myTrips.retrieveBooking.modal.infoBodyText')}
            {...button}
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
