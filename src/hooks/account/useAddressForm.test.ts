import { act, renderHook } from '@testing-library/react';

import { useAddressForm } from './useAddressForm';

const openCanadianAddress = () =>
  renderHook(() =>
    useAddressForm({
      initialAddressLineOne: '111 Wellington St',
      initialCity: 'Ottawa',
      initialPostalCode: 'K1A 0A9',
      initialCountryName: 'CA',
      initialProvinceName: 'ON',
    }),
  ).result;

test('another country brings its own rules and provinces', () => {
  const form = openCanadianAddress();

  act(() => void form.current.onCountryChange('US'));
  expect(form.current).toMatchObject({
    country: 'US',
    province: '',
    postalCodeError: 'editAddress.postalCode.invalidUSFormat.error',
  });
  expect(form.current.provinceList).toContainEqual({ label: 'Maine', value: 'ME' });
  act(() => expect(form.current.validateForm()).toBe(false));
  expect(form.current.provinceError).toBe('editAddress.province.error');

  act(() => void form.current.onCountryChange('FR'));
  expect(form.current.isProvinceVisible).toBe(false);
  act(() => expect(form.current.validateForm()).toBe(true));
});

test('a field that is left keeps only a valid value', () => {
  const form = openCanadianAddress();

  act(() => expect(form.current.onCityChange('')).toBe(false));
  expect(form.current).toMatchObject({ city: 'Ottawa', cityError: 'editAddress.city.error' });
  act(() => form.current.setCity('G'));
  expect(form.current).toMatchObject({ city: 'G', cityError: undefined });
  act(() => expect(form.current.onCityChange('Gatineau')).toBe(true));
  expect(form.current).toMatchObject({ city: 'Gatineau', cityError: undefined });
  act(() => expect(form.current.onCountryChange('CA')).toBe(true));
  expect(form.current.province).toBe('ON');
});
