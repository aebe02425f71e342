import { type Dispatch, type SetStateAction, useMemo, useState } from 'react';

import {
  type AddressForm,
  type AddressFormErrors,
  findAddressErrors,
  getCountryList,
  getProvinceList,
  hasProvinces,
} from '@/model/addresses';

interface InitialAddress {
  initialAddressLineOne?: string;
  initialAddressLineTwo?: string;
  initialCity?: string;
  initialPostalCode?: string;
  /** Codes. */
  initialCountryName?: string;
  initialProvinceName?: string;
}

/**
 * The address that a screen asks for. While the passenger types, store the text with its setter, which clears the error;
 * when a field is left, call its change operation, which checks the value, keeps it when it is valid, and answers whether
 * it is. The form stays the same object until something in it changes.
 */
export function useAddressForm(initial: InitialAddress) {
  const [address, setAddress] = useState<AddressForm>({
    addressLineOne: initial.initialAddressLineOne ?? '',
    addressLineTwo: initial.initialAddressLineTwo ?? '',
    city: initial.initialCity ?? '',
    postalCode: initial.initialPostalCode ?? '',
    country: initial.initialCountryName ?? '',
    province: initial.initialProvinceName ?? '',
  });
  const [errors, setErrors] = useState<AddressFormErrors>({});
  const countryList = useMemo(() => getCountryList(), []);
  const provinceList = useMemo(() => getProvinceList(address.country), [address.country]);
  return useMemo(
    () => ({ ...buildForm(address, errors, setAddress, setErrors), countryList, provinceList }),
    [address, errors, countryList, provinceList],
  );
}

function buildForm(
  address: AddressForm,
  errors: AddressFormErrors,
  setAddress: Dispatch<SetStateAction<AddressForm>>,
  setErrors: Dispatch<SetStateAction<AddressFormErrors>>,
) {
  const store = (values: Partial<AddressForm>) => setAddress(stored => ({ ...stored, ...values }));
  const show = (found: AddressFormErrors) => setErrors(shown => ({ ...shown, ...found }));

  const typeInto = (field: keyof AddressForm) => (text: string) => {
    store({ [field]: text });
    show({ [field]: undefined });
  };

  const submit = (field: keyof AddressForm, value: string, country = address.country) => {
    const error = findAddressErrors({ ...address, country, [field]: value })[field];
    show({ [field]: error });
    if (!error) store({ [field]: value });
    return !error;
  };

  const onCountryChange = (country = '') => {
    if (!submit('country', country)) return false;
    submit('postalCode', address.postalCode, country);
    const isProvinceKept = getProvinceList(country).some(({ value }) => value === address.province);
    if (!isProvinceKept) store({ province: '' });
    return true;
  };

  const validateForm = () => {
    const found = findAddressErrors(address);
    setErrors(found);
    return Object.values(found).every(error => error === undefined);
  };

  return {
    ...address,
    addressLineOneError: errors.addressLineOne,
    cityError: errors.city,
    postalCodeError: errors.postalCode,
    countryError: errors.country,
    provinceError: errors.province,
    isProvinceVisible: hasProvinces(address.country),

    setAddressLineOne: typeInto('addressLineOne'),
    setAddressLineTwo: typeInto('addressLineTwo'),
    setCity: typeInto('city'),
    setPostalCode: typeInto('postalCode'),

    onAddressLineOneChange: (text: string) => submit('addressLineOne', text),
    onCityChange: (text: string) => submit('city', text),
    onPostalCodeChange: (text: string, country?: string) => submit('postalCode', text, country),
    onProvinceChange: (province = '') => submit('province', province),
    onCountryChange,
    validateForm,
  };
}
