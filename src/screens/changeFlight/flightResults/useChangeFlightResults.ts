import { useState } from 'react';

import { useWrite } from '@/components';
import {
  changeFlights,
  isFlightWanted,
  isReturnFlight,
  leaveChangeFlight,
  loadOfferDetails,
  openFlightResults,
  openSelectedFlights,
} from '@/hooks/changeFlight';
import { useEffectOnce, useError, useNewestCallback } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { ShownFlight } from '@/model/questions';
import type {
  AvailableFlight,
  Booking,
  ChangeFlightFare,
  FareUnavailableMessageId,
  FlightModification,
} from '@/model/records';
import { logger, type LoggerEvent } from '@/services/logger';
import { NavigationIdentifier, useRouteParams } from '@/state';
import type { FaresInSheet } from '@/widgets/fares';

import { ChangeFlightResultsModal } from './changeFlightResultsModal';
import { useDayOfFlights } from './useDayOfFlights';
import { useLowFares } from './useLowFares';

const PAGE_NAME = NavigationIdentifier.ChangeFlightResultsScreen;

/** One of the two fare categories of a flight. */
interface TappedFare extends FaresInSheet {
  flight: AvailableFlight;
  fareUnavailableMessageId: FareUnavailableMessageId;
}

interface OpenedDetails extends ShownFlight {
  flight: AvailableFlight;
  /** What its fare sheet shows afterwards. */
  inSheet: FaresInSheet;
}

export function useChangeFlightResults() {
  const { search, route, modifications, days, firstDay } = useRouteParams(PAGE_NAME);
  const { booking } = search;
  const isShownHere = ({ flight }: FlightModification) =>
    flight.journeyKey === search.flight.journeyKey;
  const { day, isSeen, showDay } = useDayOfFlights(search, firstDay);
  const { lowFares, askAround } = useLowFares(search, firstDay.date);

  const [currentModal, setModal] = useState<ChangeFlightResultsModal | null>(null);
  const closeModal = () => setModal(null);
  const [tapped, setTapped] = useState<TappedFare>();
  const [openedDetails, setOpenedDetails] = useState<OpenedDetails>();
  const { error, onFetchError, logFailure, onErrorClose } = useError(PAGE_NAME);
  const write = useWrite(setModal, onFetchError);
  useHeldNotifications(currentModal === ChangeFlightResultsModal.ChangeFlightError);

  function refuse(failure: unknown) {
    logFailure(failure);
    setModal(ChangeFlightResultsModal.ChangeFlightError);
  }

  const logDay = (
    date: WallClock,
    event: Pick<LoggerEvent['attributes'], 'eventType' | 'actionType'>,
  ) =>
    logger.log({
      level: 'info',
      attributes: { pageName: PAGE_NAME, ...event },
      context: {
        RecordLocator: booking.recordLocator,
        DepartureCode: route.departureAirportId,
        ArrivalCode: route.arrivalAirportId,
        SelectedDate: getFormattedDate(date, DateFormatVariant.ISO8601ShortDate),
      },
    });
  useEffectOnce(() => logDay(firstDay.date, { eventType: 'initialize' }));

  async function changeDay(date: WallClock) {
    await showDay(date);
    logDay(date, { eventType: 'action', actionType: 'onSelectedDateChanged' });
  }

  const onDatePress = useNewestCallback((date: WallClock) =>
    isSeen(date)
      ? changeDay(date)
      : write(ChangeFlightResultsModal.RetrievingFlights, () => changeDay(date)),
  );

  function openFares(flight: AvailableFlight, inSheet: FaresInSheet) {
    const { isClassic } = inSheet;
    const fares = isClassic ? flight.classicFares : flight.reserveFares;
    const { isUnavailable, fareUnavailableMessageId } = isClassic
      ? flight.lowestClassicFare
      : flight.lowestReserveFare;
    setTapped({ flight, ...inSheet, fareUnavailableMessageId });
    setModal(
      fares.length === 0 && isUnavailable
        ? ChangeFlightResultsModal.FareUnavailable
        : ChangeFlightResultsModal.FareSheet,
    );
  }

  const onSelectFare = (flight: AvailableFlight, fare: ChangeFlightFare) => {
    if (fare.isPurchasedFare || fare.isRebookedFare) return closeModal();
    const chosen = { flight, fare };
    const wanted = modifications.map(it => (isShownHere(it) ? { ...it, chosen } : it));
    void write(ChangeFlightResultsModal.Loading, () =>
      wanted.some(isFlightWanted)
        ? openFlightResults({ booking, modifications: wanted })
        : sendChange(wanted),
    );
  };

  async function sendChange(wanted: readonly FlightModification[]) {
    let changed: Booking;
    try {
      changed = await changeFlights(booking, wanted);
    } catch (failure) {
      return refuse(failure);
    }
    await openSelectedFlights(changed);
  }

  return {
    isReturn: isReturnFlight(search.flight, modifications),
    route,
    days,
    day,
    lowFares,
    askAround,
    onDatePress,

    tapped,
    onFareTap: (flight: AvailableFlight, isClassic: boolean) => openFares(flight, { isClassic }),
    shouldChangeReturnFlight: modifications.some(it => !isShownHere(it) && isFlightWanted(it)),
    onSelectFare,
    openedDetails,
    /** From the sheet, to which they lead back, or from the list. */
    openFlightDetails: (flight: AvailableFlight, inSheet = findFares(flight)) =>
      write(ChangeFlightResultsModal.Loading, async () => {
        setOpenedDetails({ flight, inSheet, ...(await loadOfferDetails(flight)) });
        setModal(ChangeFlightResultsModal.FlightDetails);
      }),
    onViewFares: ({ flight, inSheet }: OpenedDetails) => openFares(flight, inSheet),

    onExitFlow: () => setModal(ChangeFlightResultsModal.ExitFlow),
    leave: () => leaveChangeFlight(booking),
    currentModal,
    closeModal,
    error,
    onErrorClose,
  };
}

const findFares = ({ classicFares, reserveFares }: AvailableFlight): FaresInSheet => ({
  isClassic: classicFares.length > 0 || reserveFares.length === 0,
});
