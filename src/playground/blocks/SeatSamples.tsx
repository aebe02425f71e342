/*
 * Draws seat buttons, passenger cards and seat map app bars in many combinations of props. Shared
 * constants hold the props that a group of samples has in common, and each sample spreads them and
 * overrides what it wants to show. Most taps do nothing; the exceptions are one card whose seat
 * can be cleared and restored, and one app bar that opens a modal. The app bars also depend on the
 * playground's shared screen state, which tells them the current segment.
 */
import { useState } from 'react';

import {
  FareBundleType,
  PassengerSeatFeeType,
  PassengerSSRService,
  PassengerType,
  SeatFareType,
} from '@/model/enumerations';
import { getCityName } from '@/model/flights';
import { noop } from '@/model/utilities';
import { SeatMapAppBar, SeatMapButton, SeatSelectionPassengerCard } from '@/widgets/seats';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import { airports, journey } from '../sampleJourney';
import { openModal, usePlaygroundScreen } from '../usePlaygroundScreen';

const { Reserve, Amplo, Classic } = SeatFareType;
/**
 * Spread only on the seat buttons that belong to a passenger; the others carry no name.
 */
const FAY = { passengerFirstName: 'Fay', passengerLastName: 'Reed' };

export function SeatMapButtons() {
  // The buttons share one seat number and an empty tap handler, so they differ only in the flags,
  // names, fares and prices set on each.
  const seat = { unitKey: '', seatNumber: 'A1', onTap: noop };
  return (
    <Block title="Seat selection buttons" isRow>
      <SeatMapButton {...seat} isAvailable={false} />
      <SeatMapButton {...seat} {...FAY} isWindowSeat />
      <SeatMapButton {...seat} {...FAY} isOwnSeat isLastAvailableSeat />
      <SeatMapButton {...seat} {...FAY} isSSRAssigned />
      <SeatMapButton {...seat} seatFareType={Reserve} price={0} />
      <SeatMapButton {...seat} seatFareType={Amplo} price={40} isLastAvailableSeat />
      <SeatMapButton {...seat} seatFareType={Classic} price={8} isWindowSeat />
      <SeatMapButton {...seat} seatFareType={Classic} price={8} isWindowSeat wasSSRAssigned />
    </Block>
  );
}

/**
 * The base for each card below. It must come first in a card's props, because a spread placed
 * after them would put these defaults back.
 */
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
/**
 * Kept as one object so that designator, fee type and fee appear and vanish together when the seat
 * is cleared.
 */
const PAID_SEAT = { seatDesignator: '5B', seatFeeType: PassengerSeatFeeType.Amount, seatFee: 125 };
const SERVICES = [PassengerSSRService.SpecialAssistance, PassengerSSRService.PetInCabin];

export function SeatSelectionCards() {
  // Clearing the second card's seat sets this to true, and tapping that card sets it to false,
  // which brings seat 5B and its fee back. The other cards ignore it.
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

export function SeatMapAppBars() {
  const currentSegmentKey = usePlaygroundScreen('currentSegmentKey');
  const { segments } = journey;
  // Gives -1 when no segment has the current key. The lookup below then finds undefined at
  // segments[-1], and the optional chaining with the empty object makes both airport codes fall
  // back to their defaults instead of throwing.
  const index = segments.findIndex(({ segmentKey }) => segmentKey === currentSegmentKey);
  const { origin = '', destination = '' } = segments[index]?.designator ?? {};
  const bar = {
    departureAirportCity: getCityName(origin, airports),
    arrivalAirportCity: getCityName(destination, airports),
    onLeftIconPress: noop,
    onRightIconPress: noop,
  };
  // The first bar has a fixed position, 0 of 1, whatever the journey holds. The second follows the
  // current segment: with two segments and the second one current, it gets index 1 and total 2.
  // Both show the cities of the current segment.
  return (
    <Block title="SeatMap App Bar">
      <SeatMapAppBar {...bar} flightSegmentIndex={0} totalFlightSegments={1} openDropdown={noop} />
      <SeatMapAppBar
        {...bar}
        flightSegmentIndex={index}
        totalFlightSegments={segments.length}
        openDropdown={() => openModal(PlaygroundModal.SeatMapFlightDropdown)}
      />
    </Block>
  );
}
