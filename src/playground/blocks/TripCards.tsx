/*
 * Shows a trip card ready for check-in, loading and failed, next to the separate loading view.
 */
import { useState } from 'react';

import { addTimespan } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { MyTripsCard, type MyTripsCardData, MyTripsLoadingCardView } from '@/widgets/trips';

import { Block } from '../Block';

export function TripCards() {
  // Passes the function itself, so React calls it only for the first render. Calling it here would
  // read the clock again on every render and shift the flight times.
  const [card] = useState(makeCard);
  // Lays the given fields over the base card, so each sample names only what differs from it.
  const show = (state: Partial<MyTripsCardData>) => (
    <MyTripsCard cardData={{ ...card, ...state }} onPress={() => {}} onRefresh={() => {}} />
  );
  return (
    <Block title="My Trips Cards" look="large">
      {show({ isAvailableForCheckin: true, status: FlightStatus.OnTime })}
      {show({ loading: true })}
      {show({ error: true })}
      <MyTripsLoadingCardView />
    </Block>
  );
}

function makeCard(): MyTripsCardData {
  // Relative to the current time, so the flight is always ahead when the block mounts: at 10:00 it
  // leaves at 06:00 the next day and lands at 07:00.
  const utcDeparture = addTimespan(clock.now(), { hours: 20 });
  const utcArrival = addTimespan(utcDeparture, { hours: 1 });
  // The same object serves as the trip's journey and as its only connected journey.
  const journey = { segments: [] };
  const trip: UserTrip = {
    origin: 'YTZ',
    destination: 'YUL',
    departure: utcDeparture.toISOString(),
    arrival: utcArrival.toISOString(),
    utcDeparture,
    utcArrival,
    lastDeparture: utcDeparture,
    journeyKey: '',
    legKeys: [],
    booking: { comments: [], contacts: [], passengers: [], journeys: [], payments: [] },
    journey,
    connectedJourneys: [journey],
  };
  return {
    trip,
    loading: false,
    error: false,
    destinationAirportName: 'Montreal, QC',
    boardingPassAvailable: false,
    isAvailableForCheckin: false,
    isPastCutOff: false,
  };
}
