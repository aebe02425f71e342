import { memo, useMemo } from 'react';

import { DropdownPicker } from '@/components';
import { useNewestCallback } from '@/hooks/common';
import { type TextKey, useLocalization } from '@/localization';
import { getCountryList } from '@/model/addresses';

interface CountryPickerProps {
  label: TextKey;
  /** A code; empty for none. */
  country: string;
  error?: TextKey;
  onChoose: (country: string) => void;
}

/** Offers every country. */
export function CountryPicker({ onChoose, ...look }: CountryPickerProps) {
  return <LongPicker {...look} onChoose={useNewestCallback(onChoose)} />;
}

/** Its list is long: it stays as it is while other fields of the page are typed in. */
const LongPicker = memo(function LongPicker(props: CountryPickerProps) {
  const { label, country, error, onChoose } = props;
  const { localize } = useLocalization();
  const countries = useMemo(() => getCountryList(), []);
  return (
    <DropdownPicker
      placeholder={localize(label)}
      dropdownPickerList={countries}
      selectedPickerItem={country}
      onValueChange={onChoose}
      hasError={!!error}
      assistiveText={error && localize(error)}
    />
  );
});
