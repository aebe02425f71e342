import {
  findJourney,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  hasDowngradedSegments,
  isAnyJourneyDisrupted,
} from '@/model/bookings';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import { ChangeOptionEnum, FlightDirection, RoleCode } from '@/model/enumerations';
import { hasCancelledFlight } from '@/model/flights';
import { MIN_DATE_VALUE } from '@/model/limits';
import type {
  Booking,
  BookingJourney,
  BusinessRulesByRecordLocator,
  FlightModification,
} from '@/model/records';
import { flightChangeEndpoints, type FlightChangeEntry } from '@/services/airline';
import { dropSession, travellerTokens } from '@/services/session';
import { flightsChanged, getChangeFlight, reduxStore } from '@/state';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { hasUnreportedTransfer } from '../bookings/pendingTransfers';
import { reloadBooking } from '../bookings/retrieveBooking';
import { getSavedBooking, isSavedExceptBilling } from '../bookings/savedBooking';
import { findBookingIfInState, withExpectedBooking } from '../bookings/withExpectedBooking';
import {
  fetchBusinessRulesByRecordLocator,
  fetchRulesIfPossible,
} from '../businessRules/businessRules';
import { change } from '../common/requests';

/**
 * Moves and cancels flights of the session's booking, without saving it, and resolves to the changed booking. Each attempt first
 * retrieves the saved booking. This removes the changes of an earlier attempt, which may have taken effect although its response
 * was lost.
 */
export async function changeFlights(
  known: Booking,
  modifications: readonly FlightModification[],
): Promise<Booking> {
  const { recordLocator = '' } = known;
  const [originalBooking, businessRules] = await Promise.all([
    reloadBooking(known),
    fetchBusinessRulesByRecordLocator(recordLocator),
  ]);
  const entries = buildChangeEntries(originalBooking, businessRules, modifications);
  const isDisrupted = isAnyJourneyDisrupted(businessRules);
  const booking = await withExpectedBooking(
    originalBooking,
    async () => {
      await sendFlightChange(recordLocator, entries);
      return retrieveInStateBooking();
    },
    isDisrupted ? RoleCode.Irop : RoleCode.Pnrmod,
  );
  const changeOptionSelection = Object.fromEntries(
    modifications.map(({ flight, option }) => [flight.journeyKey, option]),
  );
  reduxStore.dispatch(flightsChanged({ originalBooking, changeOptionSelection, isDisrupted }));
  return booking;
}

/**
 * Call this before a flight change is paid or refunded. Throws `UnsavedChangesLost` if the change may be free by now, because the
 * airline has disrupted a flight, or if a new flight is cancelled. The traveller must then make the change again.
 */
export async function requireValidFlightChange(booking: Booking): Promise<void> {
  // After a declined card, the change is already saved. Once a transfer was sent for the change, the change cannot be made again.
  if (isSavedExceptBilling(booking) || hasUnreportedTransfer(booking)) return;
  const { isDisrupted } = getChangeFlight(reduxStore.getState());
  const fetchRules = () => fetchRulesIfPossible(booking.recordLocator);
  // Without the rules, a disruption would go unnoticed. So request them a second time if the first request fails.
  const businessRules =
    isDisrupted === false ? ((await fetchRules()) ?? (await fetchRules())) : undefined;
  if (isAnyJourneyDisrupted(businessRules) || (await isNewFlightCancelled(booking))) {
    throw new UnsavedChangesLost(booking);
  }
}

async function isNewFlightCancelled({ recordLocator = '', journeys }: Booking): Promise<boolean> {
  const saved = getSavedBooking(recordLocator)?.journeys.map(({ journeyKey }) => journeyKey) ?? [];
  const isNew = ({ journeyKey }: BookingJourney) => !saved.includes(journeyKey);
  if (!journeys.some(isNew)) return false;
  const now = await findBookingIfInState(recordLocator);
  return now?.journeys.filter(isNew).some(hasCancelledFlight) ?? false;
}

async function sendFlightChange(recordLocator: string, entries: readonly FlightChangeEntry[]) {
  const { success, errors } = await change(flightChangeEndpoints.postFlightChange, {
    recordLocator,
    authorization: await travellerTokens.get(),
    changeFlightViewModel: [...entries],
  }).catch(async (failure: unknown) => {
    // The change may still take effect in this session. Take a new session, so that the change is not paid or saved with something
    // else.
    await dropSession();
    throw failure;
  });
  const isOnlyCancelled = entries.every(({ modifyType }) => modifyType !== ChangeOptionEnum.Change);
  if (!success || (isOnlyCancelled && errors.length > 0)) {
    throw new Error('The airline does not change these flights');
  }
}

/** The service requires an entry for every direction that is not flown yet, even if its flight does not change. */
function buildChangeEntries(
  booking: Booking,
  businessRules: BusinessRulesByRecordLocator,
  modifications: readonly FlightModification[],
): FlightChangeEntry[] {
  return modifications.flatMap(({ direction, flight, option, chosen }) => {
    const { journeyKey, productClass = '', isIrop } = flight;
    const journey = findJourney(booking, journeyKey);
    const upcoming = getBrevanBusinessRulesJourneyByJourneyKeyAsync(
      businessRules,
      booking,
      journeyKey,
    );
    if (!journey || !upcoming) {
      if (option === ChangeOptionEnum.NoChange) return [];
      throw new Error('A flight to be changed or cancelled is no longer in its booking');
    }
    const way = direction === FlightDirection.Outbound ? 'outbound' : 'inbound';
    return {
      flightJourneySellKeyToCancel: `${upcoming.sellKey}_${way}_${productClass}`,
      changeFlightFareKeyToCancel: null,
      newFlightJourneySellKey: chosen?.flight.journeySellKey ?? null,
      newFlightFareKey: chosen?.fare.fareSellKey ?? null,
      newFlightJourneySTD: formatTime(chosen?.flight.departureTimeScheduled),
      newFlightJourneySTA: formatTime(chosen?.flight.arrivalTimeScheduled),
      direction,
      modifyType: option,
      restoreClassOfService:
        isIrop && chosen?.fare.downgraded === false && hasDowngradedSegments(journey),
    };
  });
}

const formatTime = (time: WallClock | undefined): string =>
  time ? getFormattedDate(time, DateFormatVariant.ISO8601FullDate) : MIN_DATE_VALUE;
