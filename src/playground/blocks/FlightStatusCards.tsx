/*
 * Shows flight status cards in their single, through, loading and regular forms. Sample records
 * build on each other by spreading: `BOOKED` is the base for flights of a booking, and `FOUND` for
 * flights that were looked up. A change to a base therefore reaches all samples that don't
 * override the field. Taps on a fare type are either counted in the title or open the fare sheet
 * through the shared playground state.
 */
import { useState } from 'react';

import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { convertLocalToUtc } from '@/model/dates';
import { FareType, FlightStatus } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import {
  type FlightStatusCardModel,
  FlightStatusCardView,
  FlightStatusLoadingCardView,
  FlightStatusSingleCardView,
  FlightStatusThroughCardView,
} from '@/widgets/flights';

import { Block } from '../Block';
import { createDate } from '../createDate';
import { PlaygroundModal } from '../playgroundModal';
import { changePlayground, openModal } from '../usePlaygroundScreen';

/**
 * These two times lie on different days, so the delayed flight below leaves after midnight.
 */
const EVENING = convertLocalToUtc('2030-03-05T20:30');
const MIDNIGHT = convertLocalToUtc('2030-03-06T00:15');

/**
 * Also used by the flight choice samples. Estimated and actual times are equal, so nothing is
 * late. The duration is given separately and not computed: the clock times are 3:10 apart, but the
 * flight takes 2:10, as Halifax is an hour ahead of Toronto.
 */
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

/**
 * Departure slips from 20:30 to 00:15 and arrival from 11:40 to 15:25, both by 3:45. The estimated
 * departure comes from `BOOKED`. Three flight numbers go with two stops, and the fare category is
 * cleared explicitly, since the spread would bring in the one from `BOOKED`.
 */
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

/**
 * All four cards share one handler, so the title counts taps across them. The first flight has no
 * status, and the others add theirs in a copy, which leaves the shared records unchanged.
 */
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

const { OnTime, Delayed, Cancelled, SeeDetails, Pending } = FlightStatus;

/**
 * Has no status, so that each sample sets its own. Departure is on time, while arrival moves from
 * 14:30 to 15:00. Samples that don't override the times show this half-hour delay.
 */
const FOUND: FlightStatusCardModel = {
  flightIds: ['QB124', 'QB125'],
  departureAirportId: 'YTZ',
  departureTimeScheduled: createDate({ hour: '13', minutes: '30' }),
  departureTimeActual: createDate({ hour: '13', minutes: '30' }),
  departureTerminal: 'Terminal E',
  arrivalAirportId: 'MDW',
  arrivalTimeScheduled: createDate({ hour: '14', minutes: '30' }),
  arrivalTimeActual: createDate({ hour: '15' }),
  arrivalTerminal: 'Main Terminal',
  stopsCount: 0,
  duration: { days: 1, hours: 2, minutes: 30 },
};

/**
 * Each sample that replaces the times replaces all four of them, because a scheduled time of its
 * own next to an actual one from `FOUND` would look like a delay. The last sample keeps them and
 * changes the status alone.
 */
const FLIGHTS: FlightStatusCardModel[] = [
  {
    ...FOUND,
    status: Delayed,
    departureTimeScheduled: createDate({ minutes: '30' }),
    departureTimeActual: createDate({ hour: '10' }),
    arrivalTimeScheduled: createDate({ hour: '11', minutes: '30' }),
    arrivalTimeActual: createDate({ hour: '12' }),
    duration: { days: 0, hours: 2, minutes: 0 },
  },
  {
    ...FOUND,
    status: Cancelled,
    departureTimeScheduled: createDate({ hour: '15' }),
    departureTimeActual: createDate({ hour: '15' }),
    arrivalTimeScheduled: createDate({ hour: '17', minutes: '30' }),
    arrivalTimeActual: createDate({ hour: '17', minutes: '30' }),
    stopsCount: 1,
    duration: { days: 0, hours: 2, minutes: 30 },
  },
  {
    ...FOUND,
    flightIds: ['QB124'],
    status: OnTime,
    departureTimeScheduled: createDate({ hour: '10' }),
    departureTimeActual: createDate({ hour: '10' }),
    arrivalTimeScheduled: createDate({ hour: '12' }),
    arrivalTimeActual: createDate({ hour: '12' }),
    stopsCount: 2,
    duration: { days: 1, hours: 2, minutes: 0 },
  },
  { ...FOUND, status: SeeDetails },
];

/**
 * Reduced to one flight number, as all legs of a through flight share it.
 */
const THROUGH: FlightStatusCardModel = { ...FOUND, flightIds: ['QB 205'] };

const JUNE_10 = createDate({ year: '2022', month: '6', day: '10', hour: '10', minutes: '30' });
const JUNE_11 = createDate({ year: '2022', month: '6', day: '11', hour: '10', minutes: '30' });

/**
 * Times run from one day to the next, with estimated and actual ones equal. The fare type still
 * comes from `BOOKED`, while the agency flag is switched on.
 */
const IN_A_CHANGE = {
  ...BOOKED,
  flightIds: ['QB124', 'QB345'],
  status: Pending,
  departureTimeEstimated: JUNE_10,
  departureTimeActual: JUNE_10,
  arrivalAirportId: 'MDW',
  arrivalTimeEstimated: JUNE_11,
  arrivalTimeActual: JUNE_11,
  stopsCount: 2,
  duration: { days: 1, hours: 2, minutes: 0 },
  isAgencyBooking: true,
};

/**
 * In the through card, the first entry spans the whole route from Toronto to St. John's and has no
 * status. The other three are its legs, in travel order, each starting where the previous one
 * ends.
 */
export const FlightStatusCards = () => (
  <Block title="Flight Status Card View" look="large">
    {FLIGHTS.map((flight, index) => (
      <FlightStatusCardView key={index} flight={flight} onPress={noop} />
    ))}
    <FlightStatusThroughCardView
      flightCards={[
        { ...THROUGH, departureCity: 'Toronto', arrivalCity: "ST. John's, NL" },
        { ...THROUGH, status: OnTime, departureCity: 'Toronto', arrivalCity: 'Ottawa' },
        { ...THROUGH, status: OnTime, departureCity: 'Ottawa', arrivalCity: 'Halifax' },
        { ...THROUGH, status: Delayed, departureCity: 'Halifax', arrivalCity: "ST. John's, NL" },
      ]}
      onPress={noop}
    />
    <FlightStatusSingleCardView flight={IN_A_CHANGE} onFareTypeTap={openLegacyFareType} />
    <FlightStatusLoadingCardView />
    <FlightStatusLoadingCardView throughFlightQuantity={3} />
  </Block>
);

/** Opens the fare sheet for a legacy booking. From then on, the other samples open it for a legacy booking, too. */
function openLegacyFareType(selectedFareType: FareType) {
  // The fare type and the legacy flag are stored before the modal is opened, so they are in place
  // when the sheet is requested.
  changePlayground({ selectedFareType, isLegacyBooking: true });
  openModal(PlaygroundModal.FareType);
}
