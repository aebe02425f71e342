import { openChangeFlight } from '@/hooks/changeFlight';
import { openAddBags } from '@/hooks/extras';
import { openSeatSelection } from '@/hooks/seats';
import { getTimeUntilDeparture } from '@/model/questions';

import { BookingDetailsModal } from './bookingDetailsModal';
import type { ShownBooking, ShownTrip } from './shownBooking';

/** Something that the traveller can do with a booking. */
export interface BookingOption {
  loadingModal: BookingDetailsModal;
  /** Tells why the traveller cannot have it. */
  refusal: BookingDetailsModal;
  isEnabled: (booking: ShownBooking) => boolean;
  open: (booking: ShownBooking) => Promise<void>;
}

export const CHANGE_FLIGHT: BookingOption = {
  loadingModal: BookingDetailsModal.Loading,
  refusal: BookingDetailsModal.ChangeFlightDisabled,
  isEnabled: ({ trip }) => trip.options.isChangeFlightEnabled,
  async open({ booking, trips: [departure, back] }) {
    if (!departure) return;
    await openChangeFlight({
      booking,
      departureFlight: departure.changeFlightCard,
      returnFlight: back?.changeFlightCard,
    });
  },
};

export const CHANGE_SEATS: BookingOption = {
  loadingModal: BookingDetailsModal.LoadingSeats,
  refusal: BookingDetailsModal.ChangeSeatsDisabled,
  isEnabled: ({ trips, trip }) =>
    trip.options.isSeatsEnabled && getSeatJourneyKeys(trips).length > 0,
  open: ({ booking, trips, trip }) =>
    openSeatSelection({
      booking,
      selectedJourneyKeys: getSeatJourneyKeys(trips),
      fareType: trip.card.fareType,
    }),
};

export const ADD_BAGS: BookingOption = {
  loadingModal: BookingDetailsModal.Loading,
  refusal: BookingDetailsModal.ChangeBagsDisabled,
  isEnabled: ({ trip }) => trip.options.isBagEnabled,
  open: ({ booking, trip }) => openAddBags(booking, trip.card.trip.journeyKey),
};

/** When its check-in is open, the seats of the way out are chosen there. Here only those of the way back can be. */
export function isDepartureSeatedAtCheckIn([departure, back]: readonly ShownTrip[]): boolean {
  if (!departure || !back) return false;
  return (
    departure.checkIn?.showCheckIn === true ||
    departure.checkInFacts?.brevanBusinessRulesCanCheckIn === true
  );
}

function getSeatJourneyKeys(trips: readonly ShownTrip[]): string[] {
  const [departure] = trips;
  const isDepartureClosed =
    isDepartureSeatedAtCheckIn(trips) || departure?.checkInFacts?.isPastCutOff === true;
  return trips
    .filter(trip => !(trip === departure && isDepartureClosed))
    .map(({ card }) => card.trip)
    .filter(trip => getTimeUntilDeparture(trip)[0] > 0)
    .map(({ journeyKey }) => journeyKey);
}
