import { useState } from 'react';

import type { BookingDetails } from '@/domain/bookingDetails';
import type { BookingDetailsParams } from '@/model/bookings';

/** The selected trip. If the page is opened for a certain trip, that trip is selected first. */
export function useSelectedTrip(details: BookingDetails | undefined, params: BookingDetailsParams) {
  const [selectedIndex, selectTrip] = useState(0);
  const [appliedParams, setAppliedParams] = useState<BookingDetailsParams>();
  if (details && params !== appliedParams) {
    setAppliedParams(params);
    const wanted = details.trips.findIndex(
      ({ card }) => card.trip.journeyKey === params.selectedJourneyKey,
    );
    if (wanted >= 0) selectTrip(wanted);
  }
  return { selectedIndex, selectTrip };
}
