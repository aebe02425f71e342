import { useState } from 'react';

import { changeExtras, exchangeBundles, returnFromBundles } from '@/domain/extras';
import { toCurrencyVariant } from '@/model/amounts';
import {
  type BundleChoices,
  compareBundles,
  getPendingBundles,
  getTotalWithBundles,
  listBundleOffers,
} from '@/model/bundles';
import type { BundleOffer } from '@/model/records';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { ExtrasModal, useExtrasFrame } from '../frame';
import { BundleSelectionModal } from './bundleSelectionModal';

const SCREEN = NavigationIdentifier.BundleSelectionScreen;

/** The screen keeps who is to have which bundle; what that takes, and costs, follows from the booking in state. */
export function useBundleSelection() {
  const opened = useRouteParams(SCREEN);
  const { journeyKey } = opened;
  const [booking, setBooking] = useState(opened.booking);
  const [choices, setChoices] = useState<BundleChoices>(() =>
    getPendingBundles(opened.booking, journeyKey),
  );
  const [currentBundle, setCurrentBundle] = useState<BundleOffer>();
  const frame = useExtrasFrame<BundleSelectionModal>({
    screen: SCREEN,
    resetToBooking: () => true, // there are bundles only in a check-in, which begins again
  });
  const { setModal, runWithLoading } = frame;
  const sale = { ...opened, booking, choices };

  return {
    ...frame,
    bundles: listBundleOffers(sale),
    totalAmountDue: getTotalWithBundles(sale),
    currencyCode: toCurrencyVariant(booking.currencyCode ?? ''),

    onPassengerSelect: (passengerKey: string, code: string) =>
      setChoices(chosen => ({ ...chosen, [passengerKey]: code })),
    onPassengerUnselect: (passengerKey: string) =>
      setChoices(({ [passengerKey]: _removed, ...others }) => others),
    onPassengerDisabled: () => setModal(BundleSelectionModal.PassengerAlreadySelected),
    onPassengerPurchased: () => setModal(BundleSelectionModal.PassengerPrepucharsed),

    currentBundle,
    setCurrentBundle,
    openBundleInfoSheet(bundle: BundleOffer) {
      setCurrentBundle(bundle);
      setModal(BundleSelectionModal.BundleInfoSheet);
    },

    onSubmit: () =>
      runWithLoading(ExtrasModal.Loading, async () => {
        const { booking: changed, failure } = await changeExtras(booking, inState =>
          exchangeBundles(inState, journeyKey, choices),
        );
        setBooking(changed);
        // If only the answer was lost, there is nothing to tell.
        const isDone = compareBundles(getPendingBundles(changed, journeyKey), choices) === 'same';
        if (failure && !isDone) throw failure;
        const outcome = compareBundles(getPendingBundles(opened.booking, journeyKey), choices);
        await returnFromBundles(outcome === 'same' ? undefined : outcome);
      }),
    /** Bags may have been given up on the way here, and bundles in an attempt to exchange them. */
    onBackPress: () => runWithLoading(ExtrasModal.Loading, () => returnFromBundles()),
  };
}
