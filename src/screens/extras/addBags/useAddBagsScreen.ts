/*
 * Holds the state and the actions of the bags step, which handles one journey at a time. The route
 * parameters are the source of truth: a change to the bags reopens the same screen with new
 * parameters, and the values shown are derived from them. The extras frame supplies modals,
 * loading and the reset after a failure, while useBagSale supplies the ways to finish or leave.
 */
import { useScreenLog } from '@/domain/common';
import {
  loadJourneyBags,
  openAddBags,
  openCarryOnBaggage,
  openCheckedBaggage,
} from '@/domain/extras';
import { toCurrencyVariant } from '@/model/amounts';
import {
  getBagCards,
  getBagKeysToRemove,
  getCartWithBags,
  getSelectedPassengerBags,
  hasSameBagSelection,
} from '@/model/bags';
import { findJourney, getDesignatorFromSegments } from '@/model/bookings';
import { BREVAN_FARE_TYPE_CODES, getJourneyProductClass } from '@/model/codes';
import { FareType } from '@/model/enumerations';
import { getCityName } from '@/model/flights';
import type { JourneyBags } from '@/model/records';
import { arrayDifference } from '@/model/utilities';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { formatName } from '@/widgets/bags';

import { ExtrasModal, useExtrasFrame } from '../frame';
import { AddBagsModal } from './addBagsModal';
import { useBagSale } from './useBagSale';

const SCREEN = NavigationIdentifier.AddBagsScreen;

export function useAddBagsScreen() {
  const params = useRouteParams(SCREEN);
  const { bags, airports, inCheckIn, isChangeFlightFlow } = params;
  const { passedJourneyKeys, isBookingChanged } = params;
  const { booking, snapshot, journeyKey, nextJourneyKey } = bags;
  // A check-in is for one journey only.
  const hasNextJourney = !inCheckIn && nextJourneyKey !== undefined;
  useScreenLog(SCREEN);

  // Marks the booking as changed, so that a later step back goes through leaveWithoutBags and not
  // a plain goBack.
  const show = (now: JourneyBags) =>
    openScreen(SCREEN, { ...params, bags: now, isBookingChanged: true });

  const frame = useExtrasFrame<AddBagsModal>({
    screen: SCREEN,
    // Loads the bags again for the booking as it now stands, shows them and tells the frame
    // whether added bags were lost. With A and B added before and A alone now, B is left over and
    // the answer is true.
    async resetToBooking(inState) {
      const now = await loadJourneyBags({ ...bags, booking: inState, isChangeFlightFlow });
      show(now);
      return arrayDifference(listAddedBags(bags), listAddedBags(now)).length > 0;
    },
  });
  const { setModal, runWithLoading } = frame;

  // Carries the current booking along, so bags added on one journey are still there on the next.
  const openJourney = (key: string, passedKeys: readonly string[]) =>
    runWithLoading(ExtrasModal.Loading, () =>
      openAddBags({ ...params, booking, journeyKey: key, passedJourneyKeys: passedKeys }),
    );

  const { finish, leave, leaveWithoutBags } = useBagSale(params, frame, show);

  const journey = findJourney(booking, journeyKey);
  const { origin = '', destination = '' } = getDesignatorFromSegments(journey?.segments) ?? {};
  const shoppingCart = getCartWithBags(bags);

  // A product class without an entry in the code table becomes Unavailable, for which FareLine
  // shows no badge.
  return {
    ...frame,
    inCheckIn,
    hasNextJourney,
    journeyKey,
    departureCity: getCityName(origin, airports),
    arrivalCity: getCityName(destination, airports),
    fareType:
      BREVAN_FARE_TYPE_CODES[getJourneyProductClass(booking, journeyKey)] ?? FareType.Unavailable,
    cards: getBagCards(bags),
    passengerBaggage: getSelectedPassengerBags(bags).map(
      ({ passenger: { name }, carryOnBagCount, checkedInBagCount }) => ({
        name: formatName(name?.first, name?.last),
        carryonBagCount: carryOnBagCount,
        checkinBagCount: checkedInBagCount,
      }),
    ),
    shoppingCart,
    currencyCode: toCurrencyVariant(shoppingCart.currencyCode ?? ''),

    onCarryOnBagSelect: () => runWithLoading(ExtrasModal.Loading, () => openCarryOnBaggage(params)),
    onCheckedBagSelect: () => runWithLoading(ExtrasModal.Loading, () => openCheckedBaggage(params)),
    // Going from J1 to J2 adds J1 to the passed keys. Without a next journey, the sale is
    // finished.
    onSubmit: () =>
      hasNextJourney
        ? void openJourney(nextJourneyKey, [...passedJourneyKeys, journeyKey])
        : void finish(),
    // Tries three ways in order: to the previous journey, to the exit dialog, or out of the
    // screen.
    onBackPressed() {
      const previousKey = passedJourneyKeys.at(-1);
      if (previousKey !== undefined) {
        // Undoes the step made by onSubmit: on J2 with [J1] passed, this opens J1 with an empty
        // list.
        return void openJourney(previousKey, passedJourneyKeys.slice(0, -1));
      }
      // Asked on the first journey only, since moving between journeys loses no bags. The booking
      // is compared with the snapshot, so bags that were added and taken off again need no dialog.
      if (!hasSameBagSelection(booking, snapshot)) return setModal(AddBagsModal.ExitAddBags);
      return isBookingChanged ? void leaveWithoutBags() : goBack();
    },
    onConfirmBack: leave,
    onBaggageGuidelinesPressed: () => openScreen(NavigationIdentifier.BaggageGuidelinesScreen),
    onBaggageDetails: () => setModal(AddBagsModal.BaggageDetails),
    onFareTypeTap: () => setModal(AddBagsModal.FareTypeSheet),
  };
}

/**
 * The keys that would have to be removed to get back to the snapshot are those of the bags added
 * since.
 */
const listAddedBags = ({ booking, snapshot }: JourneyBags) => getBagKeysToRemove(booking, snapshot);
