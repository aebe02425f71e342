/*
 * Mounts the address fields on a real form that starts with a Canadian address, switches the
 * country twice, and after each switch checks the province picker and the error at the postal
 * code.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { AddressFields } from './AddressFields';
import { useAddressForm } from './useAddressForm';

test('choosing another country changes the provinces and the rules for the postal code', () => {
  const known = { countryCode: 'CA', provinceState: 'ON', postalCode: 'K1A 0A9' };
  // `useAddressForm` is a hook, so it needs a component around it.
  function Address() {
    return <AddressFields address={useAddressForm(known)} />;
  }
  render(<Address />);
  const getPicker = (name: RegExp) => screen.getByRole<HTMLSelectElement>('combobox', { name });
  // Option values are country codes, so the visible name is first translated into the value that
  // the change event must carry.
  const choose = (country: string) => {
    const { options } = getPicker(/^Country/);
    const value = [...options].find(({ label }) => label === country)?.value;
    fireEvent.change(getPicker(/^Country/), { target: { value } });
  };

  choose('United States');
  expect([...getPicker(/^Province/).options].map(({ label }) => label)).toContain('Maine');
  // 'ON' is no province of the United States, so the placeholder is selected again.
  expect(getPicker(/^Province/).selectedOptions[0]?.label).toBe('Province / State');
  screen.getByRole('textbox', { name: /^Postal code.*Invalid zip code/ });

  choose('France');
  expect(screen.queryByRole('combobox', { name: /^Province/ })).toBeNull();
  expect(screen.queryByRole('textbox', { name: /Invalid/ })).toBeNull();
});
