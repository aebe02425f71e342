/*
 * Shows the section in which a traveller decides what to do with a flight, once with all choices
 * and once restricted to a single one. Both use the same booked flight from the status card
 * samples, so changes to that record show up here, too. A button opens the sheet with the flight
 * rules.
 */
import { useState } from 'react';

import { Button } from '@/components';
import { ChangeOptionEnum } from '@/model/enumerations';
import { BrowserLink } from '@/model/limits';
import { noop } from '@/model/utilities';
import { ChangeFlightInfoBottomSheet, ChangeFlightSectionView } from '@/widgets/flights';

import { Block } from '../Block';
import { BOOKED } from './FlightStatusCards';

const { NoChange, Change, Cancel } = ChangeOptionEnum;

/**
 * The first section is controlled by `option`. The second is fixed to `NoChange`, and its advisory
 * is split into three pieces so that only the middle one carries a link.
 */
export function FlightChoices() {
  const [option, setOption] = useState(NoChange);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <Block title="What to do with a Flight" look="large">
      <ChangeFlightSectionView
        flight={BOOKED}
        advisoryInfos={[]}
        availableOptions={[NoChange, Change, Cancel]}
        selectedOption={option}
        onChangeOptionTapped={setOption}
        onFareTypeTap={noop}
      />
      <ChangeFlightSectionView
        flight={BOOKED}
        isReturn
        advisoryInfos={[
          { text: 'This flight can only be changed on ' },
          { text: 'our website', link: BrowserLink.FlyBrevan },
          { text: '.' },
        ]}
        availableOptions={[NoChange]}
        selectedOption={NoChange}
        onChangeOptionTapped={noop}
        onFareTypeTap={noop}
      />
      <Button variant="tertiary" text="Open Flight Rules" onPress={() => setIsInfoOpen(true)} />
      {isInfoOpen && <ChangeFlightInfoBottomSheet onDismiss={() => setIsInfoOpen(false)} />}
    </Block>
  );
}
