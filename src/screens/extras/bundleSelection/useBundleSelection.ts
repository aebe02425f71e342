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

/**
 * `choices` only contains which bundle each passenger is to have. What has to be changed and paid is worked out from the
 * session's booking.
 */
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
    resetToBooking: () => true, // bundles are only sold during a check-in, and this is not called then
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
        // If only the response was lost, the bundles are exchanged, and there is no error to show.
        const isDone = compareBundles(getPendingBundles(changed, journeyKey), choices) === 'same';
        if (failure && !isDone) throw failure;
        const outcome = compareBundles(getPendingBundles(opened.booking, journeyKey), choices);
        await returnFromBundles(outcome === 'same' ? undefined : outcome);
      }),
    /** The previous page needs the latest extras: opening this screen removes bags, and a failed exchange may remove bundles. */
    onBackPress: () => runWithLoading(ExtrasModal.Loading, () => returnFromBundles()),
  };
}
