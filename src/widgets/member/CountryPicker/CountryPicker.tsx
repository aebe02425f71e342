/*
 * Wraps `SteadyPicker` with a fixed list of countries and a translated placeholder, and passes the
 * remaining props through.
 */
import { type ComponentProps, useMemo } from 'react';

import { type TextKey, useLocalization } from '@/localization';
import { getCountryList } from '@/model/addresses';

import { SteadyPicker } from '../SteadyFields';

/**
 * The list and the placeholder are left out because the component sets both after the spread.
 */
interface CountryPickerProps extends Omit<
  ComponentProps<typeof SteadyPicker>,
  'dropdownPickerList' | 'placeholder'
> {
  label: TextKey;
}

/** Offers all countries. Its values are country codes. */
export function CountryPicker({ label, ...picker }: CountryPickerProps) {
  const { localize } = useLocalization();
  // Built once per mounted picker, so the list object stays the same between renders.
  const countries = useMemo(() => getCountryList(), []);
  return <SteadyPicker {...picker} placeholder={localize(label)} dropdownPickerList={countries} />;
}
