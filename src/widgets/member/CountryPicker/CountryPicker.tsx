import { useMemo } from 'react';

import { type TextKey, useLocalization } from '@/localization';
import { getCountryList } from '@/model/addresses';

import { SteadyPicker } from '../SteadyFields';

interface CountryPickerProps {
  label: TextKey;
  /** A code; empty for none. */
  country: string;
  error?: TextKey;
  onChoose: (country: string) => void;
}

/** Offers every country. */
export function CountryPicker({ label, country, error, onChoose }: CountryPickerProps) {
  const { localize } = useLocalization();
  const countries = useMemo(() => getCountryList(), []);
  return (
    <SteadyPicker
      placeholder={localize(label)}
      dropdownPickerList={countries}
      selectedPickerItem={country}
      onValueChange={onChoose}
      hasError={!!error}
      assistiveText={error && localize(error)}
    />
  );
}
