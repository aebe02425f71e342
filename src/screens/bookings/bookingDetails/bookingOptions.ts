import { openChangeFlight } from '@/domain/changeFlight';
import { openAddBags } from '@/domain/extras';
import { openSeatSelection } from '@/domain/seats';
import { getTimeUntilDeparture } from '@/model/bookings';

import { BookingDetailsModal } from './bookingDetailsModal';
import type { ShownBooking, ShownTrip } from './shownBooking';

/** Something that the traveller can do with a booking. */
export interface BookingOption {
  loadingModal: BookingDetailsModal;
  /** The modal that explains why the option is unavailable, or asks for confirmation first. */
  getObstacle: (booking: ShownBooking) => BookingDetailsModal | undefined;
  open: (booking: ShownBooking) => Promise<void>;
}

export const CHANGE_FLIGHT: BookingOption = {
  loadingModal: BookingDetailsModal.Loading,
  getObstacle({ trip, hasUnpaidItems }) {
    if (!trip.options.isChangeFlightEnabled) return BookingDetailsModal.ChangeFlightDisabled;
    return hasUnpaidItems ? BookingDetailsModal.ClearCartToChangeFlight : undefined;
  },
  open: ({ booking, trips }) =>
    openChangeFlight(
      booking,
      trips.map(({ changeFlightCard }) => changeFlightCard),
    ),
};

/** Opens the seats after the traveller has read that those of the outbound trip are chosen at check-in. */
export const CHANGE_RETURN_SEATS: BookingOption = {
  loadingModal: BookingDetailsModal.LoadingSeats,
  getObstacle: ({ trips, trip }) =>
    trip.options.isSeatsEnabled && getSeatJourneyKeys(trips).length > 0
      ? undefined
      : BookingDetailsModal.ChangeSeatsDisabled,
  open: ({ booking, trips, trip }) =>
    openSeatSelection({
      booking,
      selectedJourneyKeys: getSeatJourneyKeys(trips),
      fareType: trip.card.fareType,
    }),
};

export const CHANGE_SEATS: BookingOption = {
  ...CHANGE_RETURN_SEATS,
  getObstacle(booking) {
    const { trips, trip } = booking;
    const refusal = CHANGE_RETURN_SEATS.getObstacle(booking);
    const isSeatedAtCheckIn = trip === trips[0] && areDepartureSeatsChosenAtCheckIn(trips);
    return (
      refusal ??
      (isSeatedAtCheckIn ? BookingDetailsModal.DepartureSeatSelectionUnavailable : undefined)
    );
  },
};

export const ADD_BAGS: BookingOption = {
  loadingModal: BookingDetailsModal.Loading,
  getObstacle: ({ trip }) =>
    trip.options.isBagEnabled ? undefined : BookingDetailsModal.ChangeBagsDisabled,
  open: ({ booking, trip }) => openAddBags({ booking, journeyKey: trip.card.trip.journeyKey }),
};

/**
 * Whether the seats of the outbound trip can only be chosen at check-in. In a booking with a return trip, this is so as soon as
 * the check-in for the outbound trip is open.
 */
function areDepartureSeatsChosenAtCheckIn([departure, back]: readonly ShownTrip[]): boolean {
  if (!departure || !back) return false;
  return departure.checkIn.showCheckIn || departure.checkInFacts.brevanBusinessRulesCanCheckIn;
}

function getSeatJourneyKeys(trips: readonly ShownTrip[]): string[] {
  const [departure] = trips;
  const isDepartureClosed =
    areDepartureSeatsChosenAtCheckIn(trips) || departure?.checkInFacts.isPastCutOff === true;
  return trips
    .filter(trip => !(trip === departure && isDepartureClosed))
    .map(({ card }) => card.trip)
    .filter(trip => getTimeUntilDeparture(trip)[0] > 0)
    .map(({ journeyKey }) => journeyKey);
}
