import { useState } from 'react';

import { useAddressForm } from '@/hooks/account';
import { describeStep, fillDestinationAddress, listDestinationChanges } from '@/hooks/checkIn';
import type { TextKey } from '@/localization';
import { CountryCode } from '@/model/enumerations';
import { isPhoneNumberValid } from '@/model/validation';
import { checkInAddressReused, NavigationIdentifier, useAppDispatch } from '@/state';

import { useCheckedField, useCheckInFrame } from '../frame';

const SCREEN = NavigationIdentifier.CheckInDestinationAddressScreen;

const FIELD_REQUIRED: TextKey = 'checkInDestinationAddress.allFields.error.required';

export function useCheckInDestinationAddress(paxIndex: number) {
  const step = { screen: SCREEN, paxIndex };
  const dispatch = useAppDispatch();
  const frame = useCheckInFrame(step);
  const [described] = useState(() => describeStep(step));
  const { passenger, journey, hasNextPassenger, isOnlyPassenger, reusedAddress } = described;
  const [initial] = useState(() => fillDestinationAddress(described));
  const form = useAddressForm({
    initialAddressLineOne: initial?.lineOne,
    initialAddressLineTwo: initial?.lineTwo,
    initialCity: initial?.city,
    initialProvinceName: initial?.provinceState,
    initialPostalCode: initial?.postalCode,
    initialCountryName: CountryCode.US,
  });
  const phoneNumber = useCheckedField(initial?.phone ?? '', findPhoneNumberError);
  const isFirstPassenger = paxIndex === 0;
  const [reuse, setReuse] = useState(isFirstPassenger && reusedAddress !== undefined);

  return {
    frame,
    passenger,
    hasNextPassenger,
    form,
    phoneNumber,
    errors: {
      usAddress: form.addressLineOneError ? FIELD_REQUIRED : undefined,
      city: form.cityError ? FIELD_REQUIRED : undefined,
      state: form.provinceError ? FIELD_REQUIRED : undefined,
      zipCode: form.postalCodeError ? describeZipCodeError(form.postalCode) : undefined,
      phoneNumber: phoneNumber.error,
    },
    showReuseCheck: isFirstPassenger && !isOnlyPassenger,
    reuse,
    setReuse,

    onContinue() {
      const areValid = [form.validateForm(), phoneNumber.onSubmit()];
      if (areValid.includes(false)) return;
      const address = {
        lineOne: form.addressLineOne,
        lineTwo: form.addressLineTwo,
        city: form.city,
        provinceState: form.province,
        postalCode: form.postalCode,
        phone: phoneNumber.text,
      };
      if (isFirstPassenger) dispatch(checkInAddressReused(reuse ? address : undefined));
      void frame.goOn(held => listDestinationChanges(held, { passenger, journey, address }));
    },
  };
}

const describeZipCodeError = (zipCode: string): TextKey =>
  zipCode ? 'checkInDestinationAddress.zipCode.error.invalid' : FIELD_REQUIRED;

function findPhoneNumberError(phoneNumber: string): TextKey | undefined {
  if (!phoneNumber) return FIELD_REQUIRED;
  return isPhoneNumberValid(phoneNumber)
    ? undefined
    : 'checkInDestinationAddress.phoneNumber.error.invalid';
}
