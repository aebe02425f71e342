/*
 * Holds three gallery blocks for trips: booking cards, disruption banners with a sheet, and city
 * backgrounds. The cards and banners draw fixed records, which spread a common base and then
 * replace or add what differs. The only state is the disruption whose sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { convertLocalToUtc } from '@/model/dates';
import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { FareType, FlightStatus } from '@/model/enumerations';
import type { BookingCardModel, IropInfo } from '@/model/records';
import { noop } from '@/model/utilities';
import { clock } from '@/platform/clock';
import {
  BookingDetailsCard,
  BookingDetailsLoadingCardView,
  CardFooterActions,
  CityBackground,
  DESTINATION_BACKGROUND_ASPECT_RATIO,
  IropBanner,
  IropSheet,
} from '@/widgets/trips';

import { Block } from '../Block';

/**
 * Estimated and actual times are equal, so this flight has no delay. The clock times span 3 hours
 * 10 minutes while the duration is 2 hours 10 minutes, because Halifax is an hour ahead of
 * Toronto. The values from clock.now() are taken once, when the module loads, and aren't tied to
 * the fixed dates around them.
 */
const ON_TIME: BookingCardModel = {
  trip: {
    origin: 'YTZ',
    destination: 'YHZ',
    departure: '2030-03-05T20:30',
    arrival: '2030-03-05T23:40',
    utcDeparture: clock.now(),
    utcArrival: clock.now(),
    lastDeparture: clock.now(),
    journeyKey: '',
    legKeys: [],
    booking: { comments: [], contacts: [], passengers: [], journeys: [], payments: [] },
    journey: { segments: [] },
    connectedJourneys: [],
  },
  flightIds: ['QB124'],
  boardingTimeEstimated: convertLocalToUtc('2030-03-05T20:00'),
  boardingTimeActual: convertLocalToUtc('2030-03-05T20:00'),
  departureAirportId: 'YTZ',
  departureCity: 'Toronto-City',
  departureTimeEstimated: convertLocalToUtc('2030-03-05T20:30'),
  departureTimeActual: convertLocalToUtc('2030-03-05T20:30'),
  arrivalAirportId: 'YHZ',
  arrivalCity: 'Halifax',
  arrivalTimeEstimated: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-05T23:40'),
  stopsCount: 0,
  duration: { days: 0, hours: 2, minutes: 10 },
  fareCategory: BREVAN_FARE_CATEGORIES.BrevanClassic,
  fareType: FareType.Flexible,
  governingFareType: FareType.Flexible,
  confirmationNumbers: [{ confirmationNumber: 'ABC123' }],
  isAgencyBooking: false,
  isLegacyBooking: false,
  isAnyJourneyIrop: false,
};

/**
 * Boarding, departure and arrival each slip by 75 minutes, for example from 20:30 to 21:45. The
 * estimated boarding and departure times come from the spread, so editing them above changes the
 * delay here. The nested trip is the same object in both records.
 */
const DELAYED: BookingCardModel = {
  ...ON_TIME,
  flightIds: ['QB124', 'BA6094'],
  boardingTimeActual: convertLocalToUtc('2030-03-05T21:15'),
  departureTimeActual: convertLocalToUtc('2030-03-05T21:45'),
  arrivalAirportId: 'LHR',
  arrivalCity: 'London-Heathrow',
  arrivalTimeEstimated: convertLocalToUtc('2030-03-06T11:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-06T12:55'),
  stopsCount: 1,
  duration: { days: 0, hours: 11, minutes: 10 },
  fareCategory: undefined,
  fareType: FareType.Mixed,
  confirmationNumbers: [
    { carrierName: 'Brevan', confirmationNumber: 'ABC123' },
    { carrierName: 'British Airways', confirmationNumber: 'XYZ789' },
  ],
};

export function BookingCards() {
  // Called as a plain function on purpose of identity: a component defined here would be a new
  // type on each render, and React would remount its cards. The status is separate from the
  // record, so one delayed record serves for two different cards.
  const show = (cardData: BookingCardModel, status?: FlightStatus) => (
    <BookingDetailsCard
      cardData={cardData}
      status={status}
      onPress={noop}
      onFareTypeTap={noop}
      onConfirmationNumberPress={noop}
    />
  );
  return (
    <Block title="Booking Details Cards" look="large">
      {show(ON_TIME, FlightStatus.OnTime)}
      {show(DELAYED, FlightStatus.SeeDetails)}
      {show(DELAYED, FlightStatus.Cancelled)}
      <BookingDetailsLoadingCardView />
      <CardFooterActions />
    </Block>
  );
}

const FLIGHT = { flightNumber: 'QB124', arrivalStationName: 'Halifax' };

/**
 * The kind decides which further fields an entry has: a rebooking names the original flight and
 * both times, a cancellation has a reason and a category, and a delay has a reason and a new time.
 * The two advisories differ only in isBrevanJauntra.
 */
const DISRUPTIONS: IropInfo[] = [
  { ...FLIGHT, kind: 'travelAdvisory', reason: 'a winter storm', isBrevanJauntra: false },
  { ...FLIGHT, kind: 'travelAdvisory', reason: 'a winter storm', isBrevanJauntra: true },
  {
    ...FLIGHT,
    kind: 'rebooked',
    departureTime: convertLocalToUtc('2030-03-06T07:00'),
    originalFlightNumber: 'QB120',
    originalDepartureTime: convertLocalToUtc('2030-03-05T20:30'),
    isIropDowngrade: true,
  },
  { ...FLIGHT, kind: 'cancelled', reason: 'Weather', category: 'Outside our control' },
  {
    ...FLIGHT,
    kind: 'delayed',
    reason: 'Crew',
    departureTime: convertLocalToUtc('2030-03-05T21:45'),
  },
];

/**
 * The index can be the key because the list is constant. The flight number couldn't, since all
 * entries share it.
 */
export function Disruptions() {
  // Undefined means that no sheet is open. Keeping the record rather than a flag tells the sheet
  // which banner was pressed.
  const [openInfo, setOpenInfo] = useState<IropInfo>();
  return (
    <Block title="Disruption Banners" look="large">
      {DISRUPTIONS.map((info, index) => (
        <IropBanner key={index} iropInfo={info} openIropSheet={() => setOpenInfo(info)} />
      ))}
      {openInfo && (
        <IropSheet
          iropInfo={openInfo}
          closeIropSheet={() => setOpenInfo(undefined)}
          callBrevanJauntra={noop}
          openRefundRequestFormURL={noop}
        />
      )}
    </Block>
  );
}

/**
 * Both heights follow the window width, so the stages keep their proportions on rotation or
 * resizing. The second is half as high as the window is wide, such as 200 for a width of 400.
 */
export function Cities() {
  const { width } = useWindowDimensions();
  return (
    <Block title="City Background">
      <View style={[styles.stage, { height: width / DESTINATION_BACKGROUND_ASPECT_RATIO }]}>
        <CityBackground airportCode="YHZ" />
      </View>
      <View style={[styles.stage, { height: width / 2 }]}>
        <CityBackground airportCode="" isBookingDetails />
      </View>
    </Block>
  );
}

/**
 * The negative margin lets a stage reach 8 units past the block's content on either side.
 */
const styles = StyleSheet.create({ stage: { marginHorizontal: -8 } });
