import { useAddressForm } from '@/hooks/account';
import type { SignUpAccountInformation } from '@/model/records';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useSignUpFrame } from '../frame';

const SCREEN = NavigationIdentifier.CreateQuiloraAddressScreen;

export function useCreateQuiloraAddress() {
  const given = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const form = useAddressForm({
    initialAddressLineOne: given.streetAddress,
    initialAddressLineTwo: given.addressLine2,
    initialCity: given.city,
    initialCountryName: given.country,
    initialProvinceName: given.province,
    initialPostalCode: given.postalCode,
  });
  const { addressLineOne, addressLineTwo, city, country, province, postalCode } = form;

  const handOn = (): SignUpAccountInformation => ({
    ...given,
    streetAddress: addressLineOne,
    addressLine2: addressLineTwo,
    city,
    country,
    province,
    postalCode,
  });
  return {
    frame,
    form,
    isCtaEnabled:
      [addressLineOne, city, country, postalCode].every(text => text !== '') &&
      !(form.isProvinceVisible && form.provinceError),

    onBackPressed: () => openScreen(NavigationIdentifier.SignUpPersonalInformationScreen, handOn()),
    onContinueCtaPress() {
      if (form.validateForm()) openScreen(NavigationIdentifier.SignUpPhoneNumberScreen, handOn());
    },
  };
}
