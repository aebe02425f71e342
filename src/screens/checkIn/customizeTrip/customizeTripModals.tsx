/*
 * Maps each dialog of the customize step to a function that renders it. CustomizeYourTripScreen
 * passes the map to CheckInFrame, which adds the dialogs common to all steps and hands everything
 * to Modals with the current modal. The buttons either close the dialog or call a handler of
 * useCustomizeTrip, so no decision about the flow is made here.
 */
import { InformativeDialog } from '@/components';
import { localize } from '@/localization';

import { CustomizeTripModal } from './customizeTripModal';
import type { useCustomizeTrip } from './useCustomizeTrip';

/**
 * CheckInFrame types its ownModals as a full record, so a new member of CustomizeTripModal needs
 * an entry here to compile. The frame spreads its common modals after these, so an id equal to one
 * of theirs would be overridden.
 */
export function getCustomizeTripModals(screen: ReturnType<typeof useCustomizeTrip>) {
  const { closeModal } = screen.frame;
  // There is no selectee until finishing the check-in reports one. The defaults keep the text
  // parameters strings on the renders before that.
  const { flightNumber = '', firstName = '', lastName = '' } = screen.selectee ?? {};
  const { firstCarrier } = screen;
  return {
    // A known first carrier selects its own text by being appended to the key: a value of 'XX'
    // would look up a key ending in 'interlineCodeShareMessageXX'. So each possible carrier value
    // needs a text of its own. Without a carrier the general text is used.
    [CustomizeTripModal.BagsDisabled]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.bagsDisabledModal.title')}
        secondaryText={localize(
          firstCarrier
            ? `customizeYourTrip.bagsDisabledModal.body.interlineCodeShareMessage${firstCarrier}`
            : 'customizeYourTrip.bagsDisabledModal.body',
        )}
        primaryButtonText={localize('customizeYourTrip.bagsDisabledModal.secondaryCta')}
        onPrimaryButtonPress={closeModal}
      />
    ),
    [CustomizeTripModal.SeatsDisabled]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.seatsDisabledModal.title')}
        secondaryText={localize('customizeYourTrip.seatsDisabledModal.body')}
        primaryButtonText={localize('customizeYourTrip.seatsDisabledModal.secondaryCta')}
        onPrimaryButtonPress={closeModal}
      />
    ),
    // The primary button stays on the page and keeps the bags. Only the secondary one goes on to
    // the bundles.
    [CustomizeTripModal.ContinueWithBundles]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.continueWithBundlesModal.title')}
        secondaryText={localize('customizeYourTrip.continueWithBundlesModal.body')}
        primaryButtonText={localize('customizeYourTrip.continueWithBundlesModal.secondaryCta')}
        onPrimaryButtonPress={closeModal}
        secondaryButtonText={localize('customizeYourTrip.continueWithBundlesModal.tertiaryCTA')}
        onSecondaryButtonPress={screen.onBundleLinkConfirm}
        isHorizontalCTAs
      />
    ),
    // The button leads on to the seats and does not merely close the dialog. If seats are
    // disabled, the same handler shows the SeatsDisabled dialog.
    [CustomizeTripModal.BundlesAdded]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.bundlesAddedModal.title')}
        secondaryText={localize('customizeYourTrip.bundlesAddedModal.body')}
        primaryButtonText={localize('customizeYourTrip.bundlesAddedModal.secondaryCta')}
        onPrimaryButtonPress={screen.onSeatSelectionClicked}
      />
    ),
    [CustomizeTripModal.BundlesRemoved]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.bundlesRemovedModal.title')}
        secondaryText={localize('customizeYourTrip.bundlesRemovedModal.body')}
        primaryButtonText={localize('customizeYourTrip.bundlesRemovedModal.secondaryCta')}
        onPrimaryButtonPress={closeModal}
      />
    ),
    // The secondary button finishes directly. Going through onSubmit again would only bring this
    // dialog back.
    [CustomizeTripModal.SkipFlightOptions]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.skipFlightOptionsModal.title')}
        secondaryText={localize('customizeYourTrip.skipFlightOptionsModal.body')}
        primaryButtonText={localize('customizeYourTrip.skipFlightOptionsModal.secondaryCta')}
        onPrimaryButtonPress={closeModal}
        secondaryButtonText={localize('customizeYourTrip.skipFlightOptionsModal.tertiaryCTA')}
        onSecondaryButtonPress={screen.onSkipFlightOptionsConfirm}
        isHorizontalCTAs
      />
    ),
    // Confirming leaves this page, either for the screens after the check-in or out of the flow,
    // depending on whether other passengers are checked in.
    [CustomizeTripModal.QuadSError]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.quadSErrorModal.title')}
        secondaryText={localize('customizeYourTrip.quadSErrorModal.body', {
          flightNumber,
          firstName,
          lastName,
        })}
        primaryButtonText={localize('customizeYourTrip.quadSErrorModal.primaryCta')}
        onPrimaryButtonPress={screen.onQuadSErrorConfirm}
      />
    ),
    // Closing returns to the page, from where the traveller can submit again.
    [CustomizeTripModal.CheckInError]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.checkInErrorModal.title')}
        secondaryText={localize('customizeYourTrip.checkInErrorModal.body')}
        primaryButtonText={localize('customizeYourTrip.checkInErrorModal.primaryCta')}
        onPrimaryButtonPress={closeModal}
      />
    ),
    [CustomizeTripModal.ActionRequiredError]: () => (
      <InformativeDialog
        titleText={localize('customizeYourTrip.actionRequiredErrorModal.title')}
        secondaryText={localize('customizeYourTrip.actionRequiredErrorModal.body')}
        primaryButtonText={localize('customizeYourTrip.actionRequiredErrorModal.primaryCta')}
        onPrimaryButtonPress={screen.onActionRequiredErrorConfirm}
      />
    ),
  };
}
