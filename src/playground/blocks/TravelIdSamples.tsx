/*
 * Lets a user pick a nationality and open the sheets for traveller numbers, with both choices kept
 * in local state.
 */
import { useState } from 'react';

import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { CountryPicker, KnownTravellerSheet, RedressNumberSheet } from '@/widgets/member';

import { Block } from '../Block';

export function TravelIdSamples() {
  const { localize } = useLocalization();
  // An empty country counts as missing, which sets the error flag and its message together;
  // choosing one removes both.
  const [country, setCountry] = useState('');
  // One value for both sheets, so at most one is open. Closing sets it to undefined, which
  // unmounts the sheet and drops whatever state it held.
  const [sheet, setSheet] = useState<'knownTraveller' | 'redress'>();
  const close = () => setSheet(undefined);
  return (
    <Block title="Travel Identification">
      <CountryPicker
        label="addTravelId.label.nationality"
        selectedPickerItem={country}
        hasError={!country}
        assistiveText={country ? undefined : localize('addTravelId.nationalityMissing')}
        onValueChange={setCountry}
      />
      <Button
        variant="tertiary"
        text="Known Traveller"
        onPress={() => setSheet('knownTraveller')}
      />
      <Button variant="tertiary" text="Redress" onPress={() => setSheet('redress')} />
      {sheet === 'knownTraveller' && <KnownTravellerSheet onDismiss={close} />}
      {sheet === 'redress' && <RedressNumberSheet onDismiss={close} />}
    </Block>
  );
}
