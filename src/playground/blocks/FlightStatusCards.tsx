import { useState } from 'react';

import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { convertLocalToUtc } from '@/model/dates';
import { FareType, FlightStatus } from '@/model/enumerations';
import {
  type FlightStatusCardModel,
  FlightStatusCardView,
  FlightStatusLoadingCardView,
  FlightStatusSingleCardView,
  FlightStatusThroughCardView,
} from '@/widgets/flights';

import { Block } from '../Block';

const EVENING = convertLocalToUtc('2030-03-05T20:30');
const MIDNIGHT = convertLocalToUtc('2030-03-06T00:15');

export const BOOKED = {
  flightIds: ['QB124'],
  departureAirportId: 'YTZ',
  departureTimeEstimated: EVENING,
  departureTimeActual: EVENING,
  arrivalAirportId: 'YHZ',
  arrivalTimeEstimated: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-05T23:40'),
  stopsCount: 0,
  duration: { days: 0, hours: 2, minutes: 10 },
  fareCategory: BREVAN_FARE_CATEGORIES.BrevanClassic,
  fareType: FareType.Flexible,
  isAgencyBooking: false,
};

const DELAYED = {
  ...BOOKED,
  flightIds: ['QB124', 'QB2205', 'BA6094'],
  departureTimeActual: MIDNIGHT,
  arrivalAirportId: 'LHR',
  arrivalTimeEstimated: convertLocalToUtc('2030-03-06T11:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-06T15:25'),
  stopsCount: 2,
  duration: { days: 1, hours: 11, minutes: 10 },
  fareCategory: undefined,
  fareType: FareType.ReAccommodation,
};

export function SingleFlightCards() {
  const [explained, setExplained] = useState(0);
  const onFareTypeTap = () => setExplained(explained + 1);
  return (
    <Block title={`Flights of a Change, fares explained: ${explained}`} look="large">
      <FlightStatusSingleCardView flight={BOOKED} onFareTypeTap={onFareTypeTap} />
      <FlightStatusSingleCardView
        flight={{ ...BOOKED, status: FlightStatus.Pending }}
        onFareTypeTap={onFareTypeTap}
      />
      <FlightStatusSingleCardView
        flight={{ ...BOOKED, status: FlightStatus.Cancelling }}
        isReturn
        onFareTypeTap={onFareTypeTap}
      />
      <FlightStatusSingleCardView
        flight={{ ...DELAYED, status: FlightStatus.Delayed }}
        isReturn
        onFareTypeTap={onFareTypeTap}
      />
    </Block>
  );
}

const FOUND: FlightStatusCardModel = {
  flightIds: ['QB124'],
  status: FlightStatus.OnTime,
  departureAirportId: 'YTZ',
  departureTimeScheduled: EVENING,
  departureTimeActual: EVENING,
  departureTerminal: 'E',
  arrivalAirportId: 'YHZ',
  arrivalTimeScheduled: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTerminal: 'Main Terminal',
  stopsCount: 0,
  duration: { days: 0, hours: 2, minutes: 10 },
};

const LATE: FlightStatusCardModel = {
  ...FOUND,
  flightIds: ['QB124', 'QB2205'],
  status: FlightStatus.Delayed,
  departureTimeActual: MIDNIGHT,
  arrivalTimeActual: convertLocalToUtc('2030-03-06T03:25'),
  stopsCount: 1,
};

const TO_ST_JOHNS = { arrivalAirportId: 'YYT', arrivalCity: "St. John's" };

export function FlightStatusCards() {
  const [opened, setOpened] = useState(0);
  const onPress = () => setOpened(opened + 1);
  return (
    <Block title={`Flight Status Cards, opened: ${opened}`} look="large">
      <FlightStatusCardView flight={FOUND} onPress={onPress} />
      <FlightStatusCardView flight={LATE} onPress={onPress} />
      <FlightStatusCardView
        flight={{ ...LATE, status: FlightStatus.Cancelled }}
        onPress={onPress}
      />
      <FlightStatusThroughCardView
        flightCards={[
          { ...FOUND, ...TO_ST_JOHNS, stopsCount: 1, departureCity: 'Toronto' },
          { ...FOUND, departureCity: 'Toronto', arrivalCity: 'Halifax' },
          { ...LATE, ...TO_ST_JOHNS, departureAirportId: 'YHZ', departureCity: 'Halifax' },
        ]}
        onPress={onPress}
      />
      <FlightStatusLoadingCardView />
      <FlightStatusLoadingCardView throughFlightQuantity={2} />
    </Block>
  );
}
