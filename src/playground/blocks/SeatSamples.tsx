import { useState } from 'react';

import { Button } from '@/components';
import {
  AircraftType,
  FareBundleType,
  FareType,
  PassengerSeatFeeType,
  PassengerSSRService,
  PassengerType,
  SeatFareType,
} from '@/model/enumerations';
import type { Airport, BookingJourney } from '@/model/records';
import { noop } from '@/model/utilities';
import {
  DropdownSeatMap,
  SeatMapAppBar,
  SeatMapButton,
  SeatSelectionPassengerCard,
  SeatSelectionSheet,
} from '@/widgets/seats';

import { Block } from '../Block';

const { Reserve, Amplo, Classic } = SeatFareType;
const FAY = { passengerFirstName: 'Fay', passengerLastName: 'Reed' };

export function SeatMapButtons() {
  const seat = { unitKey: '', onTap: noop };
  return (
    <Block title="Seat Map Button" look="white" isRow>
      <SeatMapButton {...seat} seatNumber="1A" seatFareType={Reserve} price={125} isWindowSeat />
      <SeatMapButton {...seat} seatNumber="5B" seatFareType={Amplo} price={40} />
      <SeatMapButton {...seat} seatNumber="8B" seatFareType={Classic} price={0} />
      <SeatMapButton {...seat} seatNumber="8C" seatFareType={Classic} />
      <SeatMapButton {...seat} seatNumber="8D" price={25} />
      <SeatMapButton {...seat} seatNumber="9A" isAvailable={false} />
      <SeatMapButton {...seat} {...FAY} seatNumber="9B" seatFareType={Classic} />
      <SeatMapButton
        {...seat}
        {...FAY}
        currentPassengerFirstName="Fay"
        currentPassengerLastName="Reed"
        seatNumber="9C"
        seatFareType={Classic}
        isLastAvailableSeat
      />
      <SeatMapButton {...seat} {...FAY} seatNumber="9D" seatFareType={Classic} isSSRAssigned />
      <SeatMapButton {...seat} seatNumber="10A" seatFareType={Amplo} wasSSRAssigned />
    </Block>
  );
}

const CARD = {
  passengerKey: '',
  name: 'Fay Reed',
  passengerType: PassengerType.Adult,
  ssrServices: [],
  isE195Aircraft: true,
  onTap: noop,
  onChangeSeat: noop,
  onClearSeat: noop,
};
const PAID_SEAT = { seatDesignator: '5B', seatFeeType: PassengerSeatFeeType.Amount, seatFee: 125 };
const SERVICES = [PassengerSSRService.SpecialAssistance, PassengerSSRService.PetInCabin];

export function SeatSelectionCards() {
  const [isCleared, setIsCleared] = useState(false);
  return (
    <Block title="Seat Selection Passenger Card" look="white">
      <SeatSelectionPassengerCard {...CARD} isSelected />
      <SeatSelectionPassengerCard
        {...CARD}
        {...(isCleared ? undefined : PAID_SEAT)}
        passengerType={PassengerType.AdultWithLapInfant}
        fareBundleType={FareBundleType.FlexiblePlusBindle}
        isSelected
        onTap={() => setIsCleared(false)}
        onClearSeat={() => setIsCleared(true)}
      />
      <SeatSelectionPassengerCard
        {...CARD}
        name="Maximiliana-Alexandrina Featherstonehaugh"
        passengerType={PassengerType.Child}
        fareBundleType={FareBundleType.BrevanReserveWendle}
        seatDesignator="12A"
        preassignedSeatDesignator="12A"
        seatFeeType={PassengerSeatFeeType.Included}
      />
      <SeatSelectionPassengerCard
        {...CARD}
        ssrServices={SERVICES}
        seatDesignator="2A"
        isAvailable={false}
        isSelected
      />
      <SeatSelectionPassengerCard {...CARD} ssrServices={SERVICES} isAvailable={false} />
      <SeatSelectionPassengerCard {...CARD} isFlightFull />
    </Block>
  );
}

const makeAirport = (iataCode: string, name: string): Airport => ({
  iataCode,
  active: true,
  activeOnWeb: true,
  countries: [],
  airportNames: ['en', 'fr'].map(lang => ({ lang, name, longName: name })),
  carriers: [],
  terminals: [],
  securityGates: [],
});
const AIRPORTS = [
  makeAirport('YTZ', 'Toronto-Billy Bishop'),
  makeAirport('YHZ', 'Halifax'),
  makeAirport('YYT', "St. John's"),
];

const makeJourney = (
  journeyKey: string,
  ...flights: [number: string, from: string, to: string][]
): BookingJourney => ({
  journeyKey,
  segments: flights.map(([identifier, origin, destination]) => ({
    segmentKey: identifier,
    identifier: { carrierCode: 'QB', identifier },
    designator: { origin, destination },
    legs: [],
    fares: [],
    passengerSegment: [],
  })),
});
const JOURNEYS = [
  makeJourney('out', ['101', 'YTZ', 'YHZ'], ['162', 'YHZ', 'YYT']),
  makeJourney('back', ['163', 'YYT', 'YTZ']),
];

type Sheet = 'E195' | 'Q400' | 'flights';

export function SeatMapSheets() {
  const [sheet, setSheet] = useState<Sheet>();
  const [flight, setFlight] = useState('162');
  const close = () => setSheet(undefined);
  const bar = {
    departureAirportCity: 'Toronto-Billy Bishop',
    arrivalAirportCity: "St. John's",
    openDropdown: () => setSheet('flights'),
    onLeftIconPress: noop,
    onRightIconPress: () => setSheet('E195'),
  };
  return (
    <Block title="Seat Map App Bar and Sheets">
      <SeatMapAppBar {...bar} flightSegmentIndex={0} totalFlightSegments={1} />
      <SeatMapAppBar {...bar} flightSegmentIndex={1} totalFlightSegments={3} />
      <Button variant="tertiary" text="Seat Legend E195" onPress={() => setSheet('E195')} />
      <Button variant="tertiary" text="Seat Legend Q400" onPress={() => setSheet('Q400')} />
      {(sheet === 'E195' || sheet === 'Q400') && (
        <SeatSelectionSheet
          aircraftType={AircraftType[sheet]}
          fareType={FareType.Standard}
          flightNumber="162"
          onClose={close}
        />
      )}
      {sheet === 'flights' && (
        <DropdownSeatMap
          journeyList={JOURNEYS}
          currentSegmentKey={flight}
          airports={AIRPORTS}
          onFlightSegmentChange={(_journeyKey, segmentKey) => setFlight(segmentKey)}
          onClose={close}
        />
      )}
    </Block>
  );
}
