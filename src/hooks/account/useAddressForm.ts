import { useMemo, useState } from 'react';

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
 * The address that a screen asks for. While the passenger types, store the text with its setter; when a field is left,
 * call its change operation, which checks the value, keeps it when it is valid, and answers whether it is.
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

  const store = (values: Partial<AddressForm>) => setAddress(stored => ({ ...stored, ...values }));
  const show = (found: AddressFormErrors) => setErrors(shown => ({ ...shown, ...found }));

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
    countryList,
    provinceList,
    isProvinceVisible: hasProvinces(address.country),

    setAddressLineOne: (addressLineOne: string) => store({ addressLineOne }),
    setAddressLineTwo: (addressLineTwo: string) => store({ addressLineTwo }),
    setCity: (city: string) => store({ city }),
    setPostalCode: (postalCode: string) => store({ postalCode }),
    setAddressLineOneError: (addressLineOne?: string) => show({ addressLineOne }),
    setCityError: (city?: string) => show({ city }),
    setPostalCodeError: (postalCode?: string) => show({ postalCode }),

    onAddressLineOneChange: (text: string) => submit('addressLineOne', text),
    onAddressLineTwoChange: (addressLineTwo: string) => store({ addressLineTwo }),
    onCityChange: (text: string) => submit('city', text),
    onPostalCodeChange: (text: string, country?: string) => submit('postalCode', text, country),
    onProvinceChange: (province = '') => submit('province', province),
    onCountryChange,
    validateForm,
  };
}
