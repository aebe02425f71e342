/*
 * Runs the address step of the sign-up. Answers travel between the steps as route parameters, so
 * both directions pass on everything collected so far.
 */
import { getSignUpAddress } from '@/model/addresses';
import type { SignUpAccountInformation } from '@/model/records';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useSignUpFrame } from '../frame';

const SCREEN = NavigationIdentifier.CreateQuiloraAddressScreen;

export function useCreateQuiloraAddress() {
  const params = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  // Starts from the parameters, which lets an address entered earlier appear again.
  const address = useAddressForm(getSignUpAddress(params));
  const { lineOne, lineTwo, city, countryCode, provinceState, postalCode } = address.form;

  // `params` is spread first, so the current form values replace older ones of the same name.
  const buildSignUpInformation = (): SignUpAccountInformation => ({
    ...params,
    streetAddress: lineOne,
    addressLine2: lineTwo,
    city,
    country: countryCode,
    province: provinceState,
    postalCode,
  });
  // The second address line may stay empty. The province is judged only by its error and not by
  // being empty.
  return {
    frame,
    address,
    isCtaEnabled:
      [lineOne, city, countryCode, postalCode].every(text => text !== '') &&
      !address.errors.provinceState,

    // Goes back without validating, so a half-filled address is kept.
    onBackPressed: () =>
      openScreen(NavigationIdentifier.SignUpPersonalInformationScreen, buildSignUpInformation()),
    onContinueCtaPress() {
      if (address.validateAll())
        openScreen(NavigationIdentifier.SignUpPhoneNumberScreen, buildSignUpInformation());
    },
  };
}
