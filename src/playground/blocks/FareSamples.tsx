import { useState } from 'react';

import { Button } from '@/components';
import { FareType, PassengerType } from '@/model/enumerations';
import type { MixedFareTab } from '@/model/records';
import { noop } from '@/model/utilities';
import { FareRulesBottomSheet, FareTypeBadge, FareTypeBottomSheet } from '@/widgets/fares';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { Block } from '../Block';

const MIXED_FARES: MixedFareTab[] = [
  {
    originCityCode: 'YYZ',
    originCityName: 'Toronto-Pearson',
    destinationCityCode: 'YVR',
    destinationCityName: 'Vancouver',
    fareType: FareType.Corvo,
  },
  {
    originCityCode: 'YVR',
    destinationCityCode: 'YYJ',
    fareType: FareType.ReAccommodation,
  },
];

export function FareTypes() {
  const [fareType, setFareType] = useState<FareType>();
  return (
    <Block title="Fare Type Badges" look="leftAligned">
      {Object.values(FareType).map(type => (
        <FareTypeBadge key={type} fareType={type} onPress={setFareType} />
      ))}
      <FareTypeBottomSheet
        selectedFareType={fareType}
        mixedFareTabs={MIXED_FARES}
        isLegacyBooking
        onDismiss={() => setFareType(undefined)}
      />
    </Block>
  );
}

const RULES_OUT = { title: 'Way out', text: '<p>This fare can be <b>changed</b>.</p>' };
const RULES_BACK = {
  title: 'Way back',
  text: '<ul><li>See <a href="https://example.org">more</a>.</li></ul>',
};

export function FareRules() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Block title="Fare Rules" isRow>
      <Button variant="tertiary" text="Open Fare Rules" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <FareRulesBottomSheet
          departingFlightRules={RULES_OUT}
          returnFlightRules={RULES_BACK}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </Block>
  );
}

const FAY = { firstName: 'Fay', lastName: 'Reed' };
const IVY = { lapInfantFirstName: 'Ivy', lapInfantLastName: 'Reed' };
const { Adult, Child, Infant, AdultWithLapInfant } = PassengerType;

export function PassengerBars() {
  const [explained, setExplained] = useState(0);
  const selection = {
    transparent: true,
    onSelectionChange: noop,
    onTooltipPress: () => setExplained(explained + 1),
  };
  return (
    <Block title={`Passenger Details Bar, explained: ${explained}`} look="white">
      <PassengerDetailsBar {...FAY} passengerNumber={1} passengerType={Child} />
      <PassengerDetailsBar
        {...FAY}
        {...IVY}
        passengerNumber={12}
        passengerType={AdultWithLapInfant}
        quiloraNumber="1234567890"
      />
      <PassengerDetailsBar passengerNumber={3} passengerType={Adult} />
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
