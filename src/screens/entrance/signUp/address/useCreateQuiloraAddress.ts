import { readSignUpAddress } from '@/model/addresses';
import type { SignUpAccountInformation } from '@/model/records';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useSignUpFrame } from '../frame';

const SCREEN = NavigationIdentifier.CreateQuiloraAddressScreen;

export function useCreateQuiloraAddress() {
  const given = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const address = useAddressForm(readSignUpAddress(given));
  const { lineOne, lineTwo, city, countryCode, provinceState, postalCode } = address.form;

  const handOn = (): SignUpAccountInformation => ({
    ...given,
    streetAddress: lineOne,
    addressLine2: lineTwo,
    city,
    country: countryCode,
    province: provinceState,
    postalCode,
  });
  return {
    frame,
    address,
    isCtaEnabled:
      [lineOne, city, countryCode, postalCode].every(text => text !== '') &&
      !address.errors.provinceState,

    onBackPressed: () => openScreen(NavigationIdentifier.SignUpPersonalInformationScreen, handOn()),
    onContinueCtaPress() {
      if (address.checkAll()) openScreen(NavigationIdentifier.SignUpPhoneNumberScreen, handOn());
    },
  };
}
