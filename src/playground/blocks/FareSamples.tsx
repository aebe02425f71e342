/*
 * Shows fare badges and the sheets that explain fares. The plain badges write to the shared
 * playground state to request the fare type sheet, whereas the mixed trip and the fare rules keep
 * their state locally and render their own sheets.
 */
import { useState } from 'react';

import { Button } from '@/components';
import { FareType } from '@/model/enumerations';
import type { MixedFareTab } from '@/model/records';
import { noop } from '@/model/utilities';
import { FareRulesBottomSheet, FareTypeBadge, FareTypeBottomSheet } from '@/widgets/fares';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import { changePlayground } from '../usePlaygroundScreen';

/**
 * The legs meet in YVR. The second one leaves out the city names, so the sheet also gets a tab
 * with codes alone.
 */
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

/**
 * Badges of these types get `noop`. A new member of `FareType` gets a badge by itself, and
 * pressing it requests the sheet unless the type is listed here.
 */
const WITHOUT_SHEET = [FareType.Upgraded, FareType.Unavailable];

export const FareTypeBadges = () => (
  <Block title="Fare type Badge" look="leftAligned">
    {Object.values(FareType).map(fareType => (
      <FareTypeBadge
        key={fareType}
        fareType={fareType}
        onPress={WITHOUT_SHEET.includes(fareType) ? noop : openFareType}
      />
    ))}
  </Block>
);

/**
 * Fare type and modal are set in one call, so the sheet is not requested without its type.
 */
function openFareType(selectedFareType: FareType) {
  changePlayground({ selectedFareType, currentModal: PlaygroundModal.FareType });
}

/**
 * The sheet stays mounted and gets undefined while no fare type is chosen, unlike the rules sheet
 * below, which is mounted on demand.
 */
export function MixedFares() {
  const [fareType, setFareType] = useState<FareType>();
  return (
    <Block title="Fares of a Mixed Trip" look="leftAligned">
      <FareTypeBadge fareType={FareType.Mixed} onPress={setFareType} />
      <FareTypeBottomSheet
        selectedFareType={fareType}
        mixedFareTabs={MIXED_FARES}
        onDismiss={() => setFareType(undefined)}
      />
    </Block>
  );
}

/**
 * The rules are HTML strings. Between them they cover a paragraph, bold text, a list and a link.
 */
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
