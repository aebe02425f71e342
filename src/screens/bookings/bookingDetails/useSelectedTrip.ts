import { useState } from 'react';

import type { BookingDetails } from '@/hooks/bookingDetails';
import type { BookingDetailsParams } from '@/model/questions';

/** The trip in front. Each opening of the page may name one, which then comes to the front once. */
export function useSelectedTrip(details: BookingDetails | undefined, params: BookingDetailsParams) {
  const [selectedIndex, selectTrip] = useState(0);
  const [knownParams, setKnownParams] = useState<BookingDetailsParams>();
  if (details && params !== knownParams) {
    setKnownParams(params);
    const wanted = details.trips.findIndex(
      ({ card }) => card.trip.journeyKey === params.selectedJourneyKey,
    );
    if (wanted >= 0) selectTrip(wanted);
  }
  return { selectedIndex, selectTrip };
}
