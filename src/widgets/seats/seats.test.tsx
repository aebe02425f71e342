import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '@/components';
import {
  AircraftType,
  FareBundleType,
  FareType,
  PassengerSeatFeeType,
  PassengerType,
  SeatFareType,
} from '@/model/enumerations';

import { SeatMapButton, SeatSelectionPassengerCard, SeatSelectionSheet } from '.';

const phone = globalThis.brevanPhone!;

const { Reserve, Classic } = SeatFareType;
const ANN = { passengerFirstName: 'ann', passengerLastName: 'lee' };

test.each([
  ['free', { price: 40 }, 'button', 'Seat 4C, $40, Brevan Classic, Aisle, ,', '$40'],
  ['without a price', { isWindowSeat: true }, 'button', 'Seat 4C, , Brevan Classic, Window, ,', ''],
  [
    'taken by a passenger of the booking',
    { ...ANN, price: 40 },
    'group',
    'Seat 4C, ann lee, Brevan Classic, Aisle, Selected,',
    'AL',
  ],
  [
    'taken by a passenger without a name',
    { passengerFirstName: '', passengerLastName: '', isSSRAssigned: true, price: 40 },
    'group',
    'Seat 4C, , Brevan Classic, Aisle, Assigned,',
    '',
  ],
  ['unavailable', { price: 40, isAvailable: false }, 'group', 'Seat 4C, unavailable', ''],
  [
    'only shown, because the airline assigns the seat',
    { price: 40, isAvailable: false, wasSSRAssigned: true, seatFareType: Reserve },
    'group',
    'Seat 4C, , Brevan Reserve, Aisle, ,',
    '4C',
  ],
])('a seat that is %s has the right role, label and text', (_state, seat, role, name, text) => {
  const onTap = jest.fn();
  render(
    <SeatMapButton unitKey="4C!" seatNumber="4C" seatFareType={Classic} onTap={onTap} {...seat} />,
  );
  const button = screen.getByRole(role, { name });
  expect(button.textContent).toBe(text);
  fireEvent.click(button);
  expect(onTap).toHaveBeenCalledWith('4C!');
});

const { Adult, Infant } = PassengerType;
const { Amount, Included } = PassengerSeatFeeType;
const CARD = {
  passengerKey: 'P',
  name: 'Ann Lee',
  passengerType: Adult,
  ssrServices: [],
  isE195Aircraft: true,
  onTap: jest.fn(),
  onChangeSeat: jest.fn(),
  onClearSeat: jest.fn(),
};
const SEAT = { seatDesignator: '4C', seatFeeType: Amount, seatFee: 25 };

test.each([
  ['has no seat', {}, 'No seat selected'],
  ['is selected and has no seat', { isSelected: true }, 'Tap the map to\nselect a seat'],
  ['will get a seat from the airline', { isAvailable: false }, 'Seat selection\nis unavailable'],
  ['has got a seat from the airline', { ...SEAT, isAvailable: false }, 'Seat4CFee$25Assigned seat'],
  ['has a new seat', SEAT, 'Seat4CFee$25Clear seat'],
  [
    'keeps the seat from the booking',
    { seatDesignator: '4C', preassignedSeatDesignator: '4C', seatFeeType: Included },
    'Seat4CFeeIncl.Change seat',
  ],
  [
    'is selected on a full flight',
    { isSelected: true, isFlightFull: true, fareBundleType: FareBundleType.BasicPlusBindle },
    'No seat selectedThis flight is fullSorry, there are no seats available to make changes',
  ],
  [
    'has a bundle with a seat',
    { isE195Aircraft: false, fareBundleType: FareBundleType.FlexiblePlusBindle },
    'No seat selectedA BrevanClassic seat is included with your Plus Bindle',
  ],
  [
    'has a bundle that no longer includes a seat',
    { isDayOfDeparture: true, fareBundleType: FareBundleType.FlexiblePlusBindle },
    'No seat selected',
  ],
])('the card shows the right text for a passenger who %s', (_state, props, text) => {
  const { container } = render(<SeatSelectionPassengerCard {...CARD} {...props} />);
  expect(container.textContent).toBe(`Ann LeeAdult${text}`);
});

test('after a seat was cleared or changed, the screen reader stays on the card of the passenger', () => {
  phone.isScreenReaderOn = true;
  function Cart() {
    const [seat, setSeat] = useState<string | undefined>('4C');
    return (
      <SeatSelectionPassengerCard
        {...CARD}
        passengerType={Infant}
        seatDesignator={seat}
        preassignedSeatDesignator="1A"
        onChangeSeat={() => setSeat(undefined)}
        onClearSeat={() => setSeat('1A')}
      />
    );
  }
  render(<Cart />);
  fireEvent.click(screen.getByRole('button', { name: 'Clear seat' }));
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Change seat' }));
  fireEvent.click(screen.getByRole('button', { name: 'Change seat' }));
  expect(document.activeElement).toBe(
    screen.getByRole('button', { name: /^Ann Lee, , Double tap/ }),
  );
  phone.isScreenReaderOn = false;
});

test.each([
  [
    AircraftType.E195,
    FareType.Pinnar,
    'Your Pinnar fare allows you to chose seats from rows 1 to 4',
    3,
  ],
  [AircraftType.E195, FareType.Mixed, 'Your fare allows you to chose seats from rows 5 to 33', 3],
  [undefined, FareType.Basic, 'Your Basic fare allows you to chose seats from rows 3 to 20', 2],
])(
  'the legend for aircraft %s and fare %s shows the right rows and seat types',
  (aircraftType, fareType, rows, seatTypes) => {
    render(
      <SeatSelectionSheet {...{ aircraftType, fareType }} flightNumber="101" onClose={jest.fn()} />,
      { wrapper: WindowView },
    );
    screen.getByLabelText(label => label.endsWith(rows));
    expect(screen.getAllByRole('heading', { level: 3 })).toHaveLength(seatTypes);
    expect(screen.queryAllByText('In-seat power outlets')).toHaveLength(seatTypes === 3 ? 3 : 0);
  },
);
