import { useMemo, useState } from 'react';

import { getNewSeatsTotal } from '@/hooks/changeFlight';
import { useEffectOnce, useNewestCallback, useScreenLog } from '@/hooks/common';
import { isInCheckIn, returnFromExtras } from '@/hooks/extras';
import { useAirports } from '@/hooks/reference';
import { doOnlySeatsDiffer, giveSeatsBack, sellSeats, type SoldSeats } from '@/hooks/seats';
import { toCurrencyVariant } from '@/model/amounts';
import { isBrevanCarrierCode } from '@/model/flights';
import {
  checkIfSeatChanged,
  clearSeat,
  convertSeatMapToSeatRows,
  findSeatMap,
  getCurrentPassenger,
  getTotalFees,
  isAnySeatOpen,
  isE195Aircraft,
  isFlightFull,
  isSeatRestricted,
  type SeatTap,
  selectSeat,
  updateSelectedSeats,
} from '@/model/seats';
import { goBack, NavigationIdentifier, useRouteParams } from '@/state';

import { ExtrasModal, pauseToRead, useExtrasFrame } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import { useFlightFacts } from './useFlightFacts';
import { useSeatNotice } from './useSeatNotice';
import { listJourneys, useSeatVisit } from './useSeatVisit';

const SCREEN = NavigationIdentifier.SeatSelectionScreen;

export function useSeatSelectionScreen() {
  const params = useRouteParams(SCREEN);
  const { isChangeFlightFlow } = params;
  const { selection, setSelection, openedRecords, journeyList, ...visit } = useSeatVisit(params);
  const { booking, seatMaps, records, segmentKey, passengerKey } = selection;
  const airports = useAirports();
  const [exitRowSeat, setExitRowSeat] = useState('');
  const [hasTriedToSell, setHasTriedToSell] = useState(false);
  /** A stranger may sit there by now: whoever knows it can leave nevertheless. */
  const [isToldOfLostSeats, setIsToldOfLostSeats] = useState(false);

  const frame = useExtrasFrame<SeatSelectionModal>({
    screen: SCREEN,
    async goOnFrom(inState) {
      if (listJourneys(inState, params).length === 0) {
        await returnFromExtras({ booking: inState, isSaved: true, isChangeFlightFlow });
        return false;
      }
      const isMoreGone = !doOnlySeatsDiffer(inState, booking);
      await visit.goOnFrom(inState, { isNewStart: isMoreGone });
      return isMoreGone;
    },
  });
  const { setModal, closeModal, write } = frame;

  const flights = journeyList.flatMap(journey =>
    journey.segments.map(segment => ({ journey, segment })),
  );
  const flightIndex = flights.findIndex(({ segment }) => segment.segmentKey === segmentKey);
  const { journey, segment } = flights[flightIndex] ?? {};
  const isLastSegment = flightIndex === flights.length - 1;

  const seatRows = useMemo(() => convertSeatMapToSeatRows(selection), [selection]);
  const changedSeatsTotal = useMemo(
    () => (isChangeFlightFlow ? getNewSeatsTotal(booking) : undefined),
    [isChangeFlightFlow, booking],
  );
  const seatCredit = Math.min(0, changedSeatsTotal ?? 0);
  const facts = useFlightFacts(booking, journey, segment, params.fareType);
  useSeatNotice(selection, frame.currentModal === null && !frame.error, setModal);
  // The airline's reports know a flight's key by this name.
  useScreenLog(SCREEN, { PassengerKey: passengerKey, JourneyKey: segmentKey });

  async function showFlight(flight: (typeof flights)[number] | undefined) {
    if (!flight) return;
    if (visit.needsSeatMaps(flight.journey)) {
      await write(ExtrasModal.Loading, () => visit.addSeatMaps(flight.journey));
    }
    const { segmentKey: nextKey = '' } = flight.segment;
    // Meanwhile the flight may have gone, and another one come to the front.
    setSelection(known => (nextKey in known.records ? { ...known, segmentKey: nextKey } : known));
  }

  // The first one may have had no answer when the screen was opened.
  useEffectOnce(() => {
    if (journey && visit.needsSeatMaps(journey)) void showFlight(flights[flightIndex]);
  });

  function follow({ selection: next, exitRowSeat: asked }: SeatTap) {
    setSelection(next);
    if (!asked) return;
    setExitRowSeat(asked.unitKey);
    setModal(
      asked.isEligible
        ? SeatSelectionModal.ExitRowSeatElegible
        : SeatSelectionModal.ExitRowSeatInelegible,
    );
  }

  const sell = () =>
    write(SeatSelectionModal.Updating, async () => {
      setHasTriedToSell(true);
      setIsToldOfLostSeats(false);
      const sold = await sellSeats({ ...selection, openedRecords, isChangeFlightFlow });
      try {
        if (sold.failure) throw sold.failure;
        await returnWith(sold);
      } catch (failure) {
        await visit.goOnFrom(sold.booking, { isNewStart: !sold.failure });
        throw failure;
      }
    });

  async function returnWith(sold: SoldSeats) {
    const isFromBookingDetails = !isChangeFlightFlow && !isInCheckIn();
    if (isFromBookingDetails) {
      setModal(SeatSelectionModal.SelectionComplete);
      await pauseToRead();
      setModal(SeatSelectionModal.Updating);
    }
    await returnFromExtras({ ...sold, isChangeFlightFlow });
  }

  function leave() {
    if (!hasTriedToSell) return goBack();
    void write(SeatSelectionModal.Updating, async () => {
      // Whatever cannot be given back now is not saved either, and given back before anything else is.
      if (isToldOfLostSeats) return goBack();
      setIsToldOfLostSeats(true);
      const { booking: left, failure } = await giveSeatsBack({ ...selection, openedRecords });
      if (failure) {
        await visit.goOnFrom(left, { isNewStart: false });
        throw failure;
      }
      await returnFromExtras({ booking: left, isSaved: false, isChangeFlightFlow });
    });
  }

  return {
    ...frame,
    ...facts,
    airports,
    journeyList,
    segment,
    segmentKey,
    flightIndex,
    flightCount: flights.length,
    isLastSegment,
    isBrevanManaged: isBrevanCarrierCode(segment?.identifier?.carrierCode ?? ''),

    seatRows,
    isAnySeatOpen: isAnySeatOpen(seatRows),
    isE195Aircraft: isE195Aircraft(findSeatMap(seatMaps, segment)),
    isFlightFull: isFlightFull(selection),
    isAnySeatOffered: seatRows.some(({ units }) => units.some(unit => unit.isAvailable)),
    isRestrictedSSR: isSeatRestricted(selection),
    passengers: records[segmentKey] ?? [],
    passengerKey,
    currentPassenger: getCurrentPassenger(selection),
    totalFees: getTotalFees(records, changedSeatsTotal),
    seatCredit,
    currencyCode: toCurrencyVariant(booking.currencyCode ?? ''),

    selectSeat: useNewestCallback((unitKey: string) => follow(selectSeat(selection, unitKey))),
    clearSeat: useNewestCallback((key: string) => follow(clearSeat(selection, key))),
    selectPassenger: useNewestCallback((key: string) =>
      setSelection({ ...selection, passengerKey: key }),
    ),
    acceptExitRowSeat() {
      closeModal();
      setSelection(updateSelectedSeats(selection, exitRowSeat));
    },

    /** The list stays open, so that the traveller sees what they have chosen. */
    async onFlightSegmentChange(_journeyKey: string, nextKey: string) {
      await showFlight(flights.find(it => it.segment.segmentKey === nextKey));
      setModal(shown => shown ?? SeatSelectionModal.FlightDropdown);
    },
    onSubmit: () => (isLastSegment ? sell() : showFlight(flights[flightIndex + 1])),
    onBackPressed() {
      if (seatCredit < 0) setModal(SeatSelectionModal.Credit);
      else if (flightIndex > 0) void showFlight(flights[flightIndex - 1]);
      else if (checkIfSeatChanged(records)) setModal(SeatSelectionModal.ExitSeatSelection);
      else leave();
    },
    onConfirmBack() {
      closeModal();
      leave();
    },
    openLegend: () => setModal(SeatSelectionModal.Legend),
    openFlightDropdown: () => setModal(SeatSelectionModal.FlightDropdown),
  };
}
