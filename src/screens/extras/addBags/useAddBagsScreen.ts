import { useRef } from 'react';

import { reloadBooking } from '@/hooks/bookings';
import { useScreenLog } from '@/hooks/common';
import {
  loadJourneyBags,
  openAddBags,
  openCarryOnBaggage,
  openCheckedBaggage,
  returnFromExtras,
  saveWhatIsFree,
  takeBagsBack,
  withExtrasBooking,
} from '@/hooks/extras';
import { toCurrencyVariant } from '@/model/amounts';
import {
  getBagCards,
  getBagKeysToRemove,
  getCartWithBags,
  getSelectedPassengerBags,
  hasSameBagSelection,
} from '@/model/bags';
import { BREVAN_FARE_TYPE_CODES, getJourneyProductClass } from '@/model/codes';
import { FareType } from '@/model/enumerations';
import { getCityName } from '@/model/flights';
import { getDesignatorFromSegments } from '@/model/questions';
import type { Booking, JourneyBags } from '@/model/records';
import { arrayDifference } from '@/model/utilities';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { formatName } from '@/widgets/bags';

import { ExtrasModal, pauseToRead, useExtrasFrame } from '../frame';
import { AddBagsModal } from './addBagsModal';

const SCREEN = NavigationIdentifier.AddBagsScreen;

export function useAddBagsScreen() {
  const params = useRouteParams(SCREEN);
  const { bags, airports, inCheckIn, isChangeFlightFlow } = params;
  const { passedJourneyKeys, isBookingChanged } = params;
  const { booking, snapshot, journeyKey, nextJourneyKey } = bags;
  const isFromBookingDetails = !inCheckIn && !isChangeFlightFlow;
  // Who checks in does so for one journey.
  const hasNextJourney = !inCheckIn && nextJourneyKey !== undefined;
  useScreenLog(SCREEN);

  /** Nobody knows what a save has done whose answer was lost. */
  const isSaveOpen = useRef(false);

  /** The booking that could not be rid of its new bags. */
  const keptBooking = useRef<Booking>(undefined);

  const show = (now: JourneyBags) =>
    openScreen(SCREEN, { ...params, bags: now, isBookingChanged: true });

  const frame = useExtrasFrame<AddBagsModal>({
    screen: SCREEN,
    async goOnFrom(inState) {
      const now = await loadJourneyBags({ ...bags, booking: inState, isChangeFlightFlow });
      show(now);
      return arrayDifference(listAddedBags(bags), listAddedBags(now)).length > 0;
    },
  });
  const { setModal, write } = frame;

  const openJourney = (key: string, passedKeys: readonly string[]) =>
    write(ExtrasModal.Loading, () =>
      openAddBags({ ...params, booking, journeyKey: key, passedJourneyKeys: passedKeys }),
    );

  async function save(own: Booking) {
    isSaveOpen.current = true;
    const saved = await saveWhatIsFree(own);
    isSaveOpen.current = false;
    return saved;
  }

  const finish = () =>
    write(ExtrasModal.Loading, async () => {
      const isChanged = isFromBookingDetails && !hasSameBagSelection(booking, snapshot);
      const saved = isChanged ? await withExtrasBooking(booking, save) : undefined;
      if (isChanged) {
        setModal(AddBagsModal.SelectionComplete);
        await pauseToRead();
      }
      await returnFromExtras({
        booking: saved ?? booking,
        isSaved: saved !== undefined,
        isChangeFlightFlow,
      });
    });

  const leave = () =>
    write(ExtrasModal.Loading, async () => {
      // The airline does not answer: what was added is not saved, and the page before tells of it.
      if (keptBooking.current === booking) return goBack();
      keptBooking.current = booking;
      if (isSaveOpen.current) {
        const saved = await reloadBooking(booking);
        return returnFromExtras({ booking: saved, isSaved: true, isChangeFlightFlow });
      }
      const { booking: left, failure } = await takeBagsBack(booking);
      if (failure) {
        keptBooking.current = left;
        show({ ...bags, booking: left });
        throw failure;
      }
      await returnFromExtras({ booking: left, isSaved: false, isChangeFlightFlow });
    });

  const journey = booking.journeys.find(it => it.journeyKey === journeyKey);
  const { origin = '', destination = '' } = getDesignatorFromSegments(journey?.segments) ?? {};
  const shoppingCart = getCartWithBags(bags);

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

    onCarryOnBagSelect: () => write(ExtrasModal.Loading, () => openCarryOnBaggage(params)),
    onCheckedBagSelect: () => write(ExtrasModal.Loading, () => openCheckedBaggage(params)),
    onSubmit: () =>
      hasNextJourney
        ? void openJourney(nextJourneyKey, [...passedJourneyKeys, journeyKey])
        : void finish(),
    onBackPressed() {
      const previousKey = passedJourneyKeys.at(-1);
      if (previousKey !== undefined) {
        return void openJourney(previousKey, passedJourneyKeys.slice(0, -1));
      }
      if (!hasSameBagSelection(booking, snapshot)) return setModal(AddBagsModal.ExitAddBags);
      if (!isBookingChanged) return goBack();
      return void write(ExtrasModal.Loading, () =>
        returnFromExtras({ booking, isSaved: false, isChangeFlightFlow }),
      );
    },
    onConfirmBack: leave,
    onBaggageGuidelinesPressed: () => openScreen(NavigationIdentifier.BaggageGuidelinesScreen),
    onBaggageDetails: () => setModal(AddBagsModal.BaggageDetails),
    onFareTypeTap: () => setModal(AddBagsModal.FareTypeSheet),
  };
}

const listAddedBags = ({ booking, snapshot }: JourneyBags) => getBagKeysToRemove(booking, snapshot);
