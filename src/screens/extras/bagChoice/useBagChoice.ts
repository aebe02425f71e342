import { useMemo, useState } from 'react';

import {
  changeExtras,
  loadJourneyBags,
  openAddBags,
  synchronizeWithServerAsync,
} from '@/domain/extras';
import { toCurrencyVariant } from '@/model/amounts';
import {
  type BagChoice,
  type BagKind,
  getBagChanges,
  getBagKeysToRemove,
  getBagKeysToUpdate,
  getBagsTotal,
  getCartWithBags,
  listChoosableBags,
} from '@/model/bags';
import type { Booking } from '@/model/records';
import { arrayDifference } from '@/model/utilities';
import { goBack, type NavigationIdentifier, type RouteParams, useRouteParams } from '@/state';

import { ExtrasModal, useExtrasFrame } from '../frame';

type BagScreen =
  | typeof NavigationIdentifier.CheckedBaggageScreen
  | typeof NavigationIdentifier.CarryOnBaggageScreen;

/**
 * Lets the traveller choose one kind of bag for one journey. `choice` only contains how many bags each passenger is to have. What
 * has to be added, removed and paid is worked out from the session's booking.
 */
export function useBagChoice<OwnModal extends string = never>(screen: BagScreen, kind: BagKind) {
  const params: RouteParams[BagScreen] = useRouteParams(screen);
  const { isChangeFlightFlow, passedJourneyKeys } = params;
  const [bags, setBags] = useState(params.bags);
  const [choice, setChoice] = useState<BagChoice>({});
  // The props of a row stay equal until its number of bags or the booking changes, so a press redraws only one row.
  const passengers = useMemo(() => listChoosableBags(bags, kind), [bags, kind]);
  const changes = getBagChanges(bags, kind, choice);
  const shoppingCart = getCartWithBags(bags, changes);

  const returnToAddBags = (booking: Booking) =>
    openAddBags({
      booking,
      journeyKey: bags.journeyKey,
      isChangeFlightFlow,
      passedJourneyKeys,
      isBookingChanged: true,
    });

  const frame = useExtrasFrame<OwnModal>({
    screen,
    async resetToBooking(booking) {
      const now = await loadJourneyBags({ ...bags, booking, isChangeFlightFlow });
      setBags(now);
      setChoice({});
      const { toAdd, toRemove } = getBagKeysToUpdate(changes);
      const wanted = [...getBagKeysToRemove(bags.booking, bags.snapshot), ...toAdd];
      const added = getBagKeysToRemove(now.booking, now.snapshot);
      if (arrayDifference(wanted, [...toRemove, ...added]).length > 0) return true;
      await returnToAddBags(now.booking);
      return false;
    },
  });

  /** If nothing was sent from here, the previous page is still up to date. */
  const leave = () =>
    bags.booking === params.bags.booking
      ? goBack()
      : frame.runWithLoading(ExtrasModal.Loading, () => returnToAddBags(bags.booking));

  const confirm = () =>
    frame.runWithLoading(ExtrasModal.Loading, async () => {
      const { booking, failure } = await changeExtras(bags.booking, () =>
        synchronizeWithServerAsync(getBagKeysToUpdate(changes)),
      );
      const now = { ...bags, booking };
      setBags(now);
      // If only the response was lost, the bags are changed, and there is no error to show.
      if (failure && getBagChanges(now, kind, choice).length > 0) throw failure;
      await returnToAddBags(booking);
    });

  return {
    screen,
    frame,
    bags,
    passengers: passengers.map(passenger => ({
      ...passenger,
      count: choice[passenger.passengerKey] ?? passenger.current,
    })),
    choose: (passengerKey: string, count: number) =>
      setChoice(chosen => ({ ...chosen, [passengerKey]: count })),
    shoppingCart,
    priceDetailsTypes: kind.priceDetailsTypes,
    totalFees: getBagsTotal(shoppingCart, kind),
    currencyCode: toCurrencyVariant(bags.booking.currencyCode ?? ''),
    onBackPress: leave,
    onConfirm: () => (changes.length > 0 ? confirm() : leave()),
  };
}

export type BagChoiceState<OwnModal extends string = never> = ReturnType<
  typeof useBagChoice<OwnModal>
>;
