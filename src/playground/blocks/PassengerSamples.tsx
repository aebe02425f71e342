/*
 * Shows the passenger bar for different passenger types, names and numbers, first as plain bars
 * and then with selection. The names are small records that are spread into the props, and a lap
 * infant is added by spreading a second record. Presses on the tooltip are counted in the title.
 */
import { useState } from 'react';

import { PassengerType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { Block } from '../Block';

const FAY = { firstName: 'Fay', lastName: 'Reed' };
/**
 * Uses keys of its own, so spreading it after an adult adds the infant and overwrites nothing.
 */
const IVY = { lapInfantFirstName: 'Ivy', lapInfantLastName: 'Reed' };
/**
 * The first name has 4 + 13 × 4 + 9 = 65 characters without a space, which tests how the bar deals
 * with overflow.
 */
const LONG_NAME = { firstName: `Long${'long'.repeat(13)}firstname`, lastName: 'Reed' };
const { Adult, Child, Infant, LapInfant, AdultWithLapInfant } = PassengerType;

/**
 * Passenger numbers of one, two and three digits show how the bar copes with their width.
 */
export const PassengerBars = () => (
  <Block title="Passenger Details Bar">
    <PassengerDetailsBar {...FAY} passengerNumber={1} passengerType={Adult} />
    <PassengerDetailsBar {...FAY} passengerNumber={2} passengerType={Child} />
    <PassengerDetailsBar {...FAY} passengerNumber={3} passengerType={Infant} />
    <PassengerDetailsBar {...FAY} passengerNumber={4} passengerType={LapInfant} />
    <PassengerDetailsBar {...LONG_NAME} passengerNumber={5} passengerType={Adult} />
    <PassengerDetailsBar {...FAY} {...IVY} passengerNumber={6} passengerType={AdultWithLapInfant} />
    <PassengerDetailsBar {...FAY} passengerNumber={12} passengerType={Adult} transparent />
    <PassengerDetailsBar
      {...FAY}
      {...IVY}
      passengerNumber={123}
      passengerType={AdultWithLapInfant}
      transparent
    />
  </Block>
);

export function SelectablePassengers() {
  const [explained, setExplained] = useState(0);
  // Shared by all three bars. The selection itself is not stored here, since its handler is
  // `noop`. The bars differ in being open for selection, already checked in, or not available for
  // check-in.
  const selection = {
    transparent: true,
    onSelectionChange: noop,
    onTooltipPress: () => setExplained(explained + 1),
  };
  return (
    <Block title={`Passengers to select, explained: ${explained}`} look="white">
      <PassengerDetailsBar {...selection} {...FAY} passengerNumber={1} passengerType={Adult} />
      <PassengerDetailsBar
        {...selection}
        {...FAY}
        passengerNumber={2}
        passengerType={Infant}
        checkedIn
      />
      <PassengerDetailsBar
        {...selection}
        firstName="Maximiliana-Alexandrina"
        lastName="Featherstonehaugh"
        passengerNumber={3}
        passengerType={Adult}
        availableForCheckIn={false}
      />
    </Block>
  );
}
