/*
 * Combines the parts of seat selection into the one object that the screen renders from. The
 * selection state comes first, and the frame for loading, errors and modals is built on it. Flight
 * changes, seat taps and the sale then share both, so they act on the same selection and the same
 * modal. Seat rows, totals and flags are derived from that selection on render and not stored
 * separately.
 */
import { useMemo } from 'react';

import { getNewSeatsTotal } from '@/domain/changeFlight';
import { useScreenLog } from '@/domain/common';
import { returnFromExtras } from '@/domain/extras';
import { useAirports } from '@/domain/reference';
import { isSameExceptSeats } from '@/domain/seats';
import { toCurrencyVariant } from '@/model/amounts';
import { isBrevanCarrierCode } from '@/model/flights';
import {
  checkIfSeatChanged,
  convertSeatMapToSeatRows,
  findSeatMap,
  getCurrentPassenger,
  getCurrentPassengers,
  getTotalFees,
  isAnySeatOpen,
  isE195Aircraft,
  isFlightFull,
  isSeatRestricted,
} from '@/model/seats';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { useExtrasFrame } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import { useFlightFacts } from './useFlightFacts';
import { useSeatNotice } from './useSeatNotice';
import { useSeatSale } from './useSeatSale';
import { listJourneys, useSeatSelectionState } from './useSeatSelectionState';
import { useSeatTaps } from './useSeatTaps';
import { useShownFlight } from './useShownFlight';

const SCREEN = NavigationIdentifier.SeatSelectionScreen;

export function useSeatSelectionScreen() {
  const params = useRouteParams(SCREEN);
  const { isChangeFlightFlow } = params;
  const state = useSeatSelectionState(params);
  const { selection, journeyList } = state;
  const { booking, records, segmentKey, passengerKey } = selection;
  useScreenLog(SCREEN, { PassengerKey: passengerKey, JourneyKey: segmentKey });

  const frame = useExtrasFrame<SeatSelectionModal>({
    screen: SCREEN,
    // Takes over a booking that was just read. If none of the chosen journeys is left, it leaves
    // the screen and returns false. If more than the seats differ, it returns true and the
    // booking's seats become the new starting point. Otherwise the seats from before the visit are
    // kept.
    async resetToBooking(inState) {
      if (listJourneys(inState, params).length === 0) {
        await returnFromExtras({ booking: inState, isSaved: true, isChangeFlightFlow });
        return false;
      }
      const isMoreGone = !isSameExceptSeats(inState, booking);
      await state.resetToBooking(inState, { isNewStart: isMoreGone });
      return isMoreGone;
    },
  });
  const { setModal, closeModal } = frame;
  // An open modal or an error holds the notice back, so that it does not cover them.
  useSeatNotice(selection, frame.currentModal === null && !frame.error, setModal);

  const shown = useShownFlight(state, frame);
  const { journey, segment, flights, flightIndex, showFlight } = shown;
  const isLastSegment = flightIndex === flights.length - 1;
  // Undefined outside a flight change, where no earlier seats are set off against the total.
  const changedSeatsTotal = useMemo(
    () => (isChangeFlightFlow ? getNewSeatsTotal(booking) : undefined),
    [isChangeFlightFlow, booking],
  );
  const taps = useSeatTaps(state, frame, changedSeatsTotal);
  const { sell, leave } = useSeatSale(state, frame, isChangeFlightFlow);

  const seatRows = useMemo(() => convertSeatMapToSeatRows(selection), [selection]);
  // Keeps only a credit: -25 stays -25, while 10 or undefined becomes 0.
  const seatCredit = Math.min(0, changedSeatsTotal ?? 0);

  return {
    ...frame,
    ...taps,
    ...useFlightFacts(booking, journey, segment, params.fareType),
    airports: useAirports(),
    journeyList,
    segment,
    segmentKey,
    flightIndex,
    flightCount: flights.length,
    isLastSegment,
    isBrevanManaged: isBrevanCarrierCode(segment?.identifier?.carrierCode ?? ''),

    seatRows,
    isAnySeatOpen: isAnySeatOpen(seatRows),
    isE195Aircraft: isE195Aircraft(findSeatMap(selection.seatMaps, segment)),
    isFlightFull: isFlightFull(selection),
    isAnySeatOffered: seatRows.some(({ units }) => units.some(unit => unit.isAvailable)),
    isRestrictedSSR: isSeatRestricted(selection),
    passengers: getCurrentPassengers(selection),
    passengerKey,
    currentPassenger: getCurrentPassenger(selection),
    totalFees: getTotalFees(records, changedSeatsTotal),
    seatCredit,
    currencyCode: toCurrencyVariant(booking.currencyCode ?? ''),

    /** The list of flights stays open, so that the traveller sees which one is selected. */
    async onFlightSegmentChange(nextKey: string) {
      await showFlight(flights.findIndex(it => it.segment.segmentKey === nextKey));
      // Keeps a modal that was opened while the flight was loading, and shows the list only if
      // there is none.
      setModal(current => current ?? SeatSelectionModal.FlightDropdown);
    },
    onSubmit: () => (isLastSegment ? sell() : showFlight(flightIndex + 1)),
    onBackPressed() {
      // The order matters. A credit is mentioned first, even on a later flight. Without one, the
      // second flight leads back to the first, and only there do changed seats call for a
      // confirmation before leaving.
      if (seatCredit < 0) setModal(SeatSelectionModal.Credit);
      else if (flightIndex > 0) void showFlight(flightIndex - 1);
      else if (checkIfSeatChanged(records)) setModal(SeatSelectionModal.ExitSeatSelection);
      else leave();
    },
    // Closes the dialog first, because leaving may open the updating modal, which a later close
    // would hide.
    onConfirmBack() {
      closeModal();
      leave();
    },
    openLegend: () => setModal(SeatSelectionModal.Legend),
    openFlightDropdown: () => setModal(SeatSelectionModal.FlightDropdown),
  };
}
