/*
 * Drives the last step: it follows the check-in in the store, opens the selections of seats, bags
 * and bundles, and finishes the check-in. Dialogs are chosen through the frame's modal, triggered
 * by route parameters, disabled extras, button presses or the outcome of finishing. Submitting
 * either finishes at once or first warns that nothing more can be added, and both ways end in the
 * same finish function. Its result decides between the following screens, the payment review and
 * an error dialog.
 */
import { useEffect, useState } from 'react';

import {
  exitCheckIn,
  finishCheckIn,
  openAfterCheckIn,
  populatePassengersForSelection,
  type Selectee,
  withCheckInBooking,
} from '@/domain/checkIn';
import { useEffectOnceWhenMet } from '@/domain/common';
import { openAddBags, openBundleSelection } from '@/domain/extras';
import { useHoldNotifications } from '@/domain/notifications';
import { openPaymentReview } from '@/domain/payment';
import { openSeatSelection } from '@/domain/seats';
import { signOfAmount, toCurrencyVariant } from '@/model/amounts';
import { hasSameBagSelection } from '@/model/bags';
import { getLowestBundlePrice } from '@/model/bundles';
import { FareType, PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, useAppSelector, useRouteParams } from '@/state';

import { CheckInModal, useCheckInFrame } from '../frame';
import { CustomizeTripModal } from './customizeTripModal';

/**
 * This step is about all passengers, so the index is fixed at 0.
 */
const STEP = { screen: NavigationIdentifier.CustomizeYourTripScreen, paxIndex: 0 };

/** The traveller has to read these messages before a pressed notification may open another screen. */
const OUTCOMES: readonly unknown[] = [
  CustomizeTripModal.QuadSError,
  CustomizeTripModal.CheckInError,
  CustomizeTripModal.ActionRequiredError,
];

export function useCustomizeTrip() {
  const frame = useCheckInFrame<CustomizeTripModal>(STEP);
  const checkIn = useCurrentCheckIn();
  const { booking, bookingSnapshot, journeyKey = '', tripExtras } = checkIn;
  // While the extras or their flags are missing, seats and bags count as enabled, so no dialog
  // claims otherwise.
  const { isSeatsEnabled = true, isBagsEnabled = true, firstCarrier } = tripExtras ?? {};
  const [selectee, setSelectee] = useState<Selectee>();
  useHoldNotifications(OUTCOMES.includes(frame.currentModal));
  const amountDue = booking?.breakdown?.balanceDue ?? 0;
  // Only a positive balance is due. A missing one counts as 0, so amountDue is returned as
  // undefined and the page shows its plain button.
  const isDue = signOfAmount(amountDue) > 0;

  const params = useRouteParams(STEP.screen);
  const { setModal } = frame;
  // Runs again when the route parameters change, so coming back with a new bundle result shows its
  // message. Depending on setModal alone keeps other changes of the frame from reopening it.
  useEffect(() => {
    if (params.bundles === 'added') setModal(CustomizeTripModal.BundlesAdded);
    if (params.bundles === 'removed') setModal(CustomizeTripModal.BundlesRemoved);
  }, [params, setModal]);

  // Tells the traveller once, without a press. If both are disabled, only the seats message
  // appears here, and the bags message follows when a bag card is pressed.
  useEffectOnceWhenMet(
    () =>
      frame.setModal(
        isSeatsEnabled ? CustomizeTripModal.BagsDisabled : CustomizeTripModal.SeatsDisabled,
      ),
    !isSeatsEnabled || !isBagsEnabled,
  );

  // Fetches the booking at the moment of the press, under the loading modal, and does not use the
  // one from the last render. The identity callback hands it back unchanged.
  const openExtras = (open: (inState: Booking) => Promise<void>) =>
    frame.runWithLoading(CheckInModal.Loading, async () => {
      // This throws if the session has lost what the traveller has entered. So they are informed before they choose any extras.
      await open(await withCheckInBooking(async inState => inState));
    });

  const finish = () =>
    frame.runWithLoading(CheckInModal.Loading, async () => {
      const end = await finishCheckIn();
      switch (end.kind) {
        case 'done':
          return openAfterCheckIn(end.rulesRequest);
        case 'unpaid':
          return openPaymentReview({ flowType: PaymentFlowType.CheckIn, booking: end.booking });
        case 'selectee':
          // Kept in state because the dialog names the passenger and flight from it, and its
          // button later reads areOthersCheckedIn.
          setSelectee(end.selectee);
          return frame.setModal(CustomizeTripModal.QuadSError);
        case 'refused':
          return frame.setModal(CustomizeTripModal.CheckInError);
        case 'seeAgent':
          return frame.setModal(CustomizeTripModal.ActionRequiredError);
      }
    });

  return {
    frame,
    passengers: listPassengers(checkIn) ?? [],
    firstCarrier,
    selectee,
    amountDue: isDue ? amountDue : undefined,
    currencyCode: toCurrencyVariant(booking?.currencyCode ?? ''),

    onSeatSelectionClicked: () =>
      isSeatsEnabled
        ? void openExtras(inState =>
            openSeatSelection({
              booking: inState,
              selectedJourneyKeys: [journeyKey],
              fareType: FareType.Unavailable, // the seat selection loads it itself
            }),
          )
        : frame.setModal(CustomizeTripModal.SeatsDisabled),
    onBagSelectionClicked: () =>
      isBagsEnabled
        ? void openExtras(inState => openAddBags({ booking: inState, journeyKey }))
        : frame.setModal(CustomizeTripModal.BagsDisabled),

    lowestBundlePrice: getLowestBundlePrice(tripExtras?.bundlesOnOffer ?? []),
    // Warns only if the bags differ from those in the snapshot. If the booking or the snapshot is
    // missing, there is nothing to compare and the bundles open directly.
    onBundleLinkPress: () =>
      booking && bookingSnapshot && !hasSameBagSelection(booking, bookingSnapshot)
        ? frame.setModal(CustomizeTripModal.ContinueWithBundles)
        : void openExtras(openBundleSelection),
    onBundleLinkConfirm: () => openExtras(openBundleSelection),

    // With a balance of 0 and no fee marked isConfirming, the warning comes first. With such a
    // fee, or an amount due, something has been added, so the warning is skipped.
    onSubmit: () =>
      isDue || hasUnconfirmedFees(booking)
        ? void finish()
        : frame.setModal(CustomizeTripModal.SkipFlightOptions),
    onSkipFlightOptionsConfirm: finish,
    /** If other passengers are checked in, opens their boarding passes, or the screen that sends them to an agent. */
    onQuadSErrorConfirm: () =>
      selectee?.areOthersCheckedIn
        ? void frame.runWithLoading(CheckInModal.Loading, openAfterCheckIn)
        : exitCheckIn(),
    onActionRequiredErrorConfirm: () => exitCheckIn({ origin: NavigationIdentifier.HomeScreen }),
  };
}

type CheckIn = ReturnType<typeof getCheckIn>;

/**
 * Returns the current check-in, and follows changes of seats and bags. When the check-in ends, the page keeps its content until it
 * has disappeared.
 */
function useCurrentCheckIn(): CheckIn {
  const checkIn = useAppSelector(getCheckIn);
  const [shown, setShown] = useState(checkIn);
  // Setting state while rendering makes React render again at once with the new value. The
  // comparison stops this from looping, which relies on getCheckIn returning the same object while
  // the state is unchanged. Once inCheckIn is false, the last check-in stays shown.
  if (checkIn.inCheckIn && checkIn !== shown) setShown(checkIn);
  return shown;
}

/**
 * Joins the extras with the personal details by passenger key, in the order of the extras. A
 * passenger without details is left out, and the result is undefined while no extras are loaded.
 */
function listPassengers(checkIn: CheckIn) {
  const people = populatePassengersForSelection(checkIn);
  return checkIn.tripExtras?.passengers.flatMap(extras => {
    const details = people.find(({ passengerKey }) => passengerKey === extras.passengerKey);
    return details ? { details, ...extras } : [];
  });
}

/**
 * Yields undefined without a booking, which onSubmit treats like false.
 */
const hasUnconfirmedFees = (booking: Booking | undefined) =>
  booking?.passengers.some(({ fees }) => fees.some(({ isConfirming }) => isConfirming));
