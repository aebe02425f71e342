import { useState } from 'react';

import { useCheckedForm } from '@/components';
import {
  describeStep,
  type DestinationAddress,
  fillDestinationAddress,
  listDestinationChanges,
} from '@/hooks/checkIn';
import { findAddressErrors } from '@/model/addresses';
import { CountryCode } from '@/model/enumerations';
import { isPhoneNumberValid } from '@/model/validation';
import { checkInAddressReused, NavigationIdentifier, useAppDispatch } from '@/state';

import { useCheckInFrame } from '../frame';

const SCREEN = NavigationIdentifier.CheckInDestinationAddressScreen;

const FIELD_REQUIRED = 'checkInDestinationAddress.allFields.error.required';

export function useCheckInDestinationAddress(paxIndex: number) {
  const step = { screen: SCREEN, paxIndex };
  const dispatch = useAppDispatch();
  const frame = useCheckInFrame(step);
  const [described] = useState(() => describeStep(step));
  const { passenger, journey, hasNextPassenger, isOnlyPassenger, reusedAddress } = described;
  const address = useCheckedForm(() => fillDestinationAddress(described), findDestinationErrors);
  const isFirstPassenger = paxIndex === 0;
  const [reuse, setReuse] = useState(isFirstPassenger && reusedAddress !== undefined);

  return {
    frame,
    passenger,
    hasNextPassenger,
    address,
    showReuseCheck: isFirstPassenger && !isOnlyPassenger,
    reuse,
    setReuse,

    onContinue() {
      if (!address.checkAll()) return;
      const { form } = address;
      if (isFirstPassenger) dispatch(checkInAddressReused(reuse ? form : undefined));
      void frame.goOn(held => listDestinationChanges(held, { passenger, journey, address: form }));
    },
  };
}

function findDestinationErrors(
  { phone, ...address }: DestinationAddress,
  filledIn: DestinationAddress,
) {
  const countryCode = CountryCode.US;
  const { lineOne, city, provinceState, postalCode } = findAddressErrors({
    ...address,
    countryCode,
  });
  return {
    lineOne: lineOne && FIELD_REQUIRED,
    city: city && FIELD_REQUIRED,
    provinceState: provinceState && FIELD_REQUIRED,
    postalCode: postalCode && describeError(address.postalCode, 'zipCode'),
    phone: isPhoneNumberValid(phone, filledIn.phone)
      ? undefined
      : describeError(phone, 'phoneNumber'),
  } as const;
}

const describeError = (entered: string, field: 'zipCode' | 'phoneNumber') =>
  entered ? (`checkInDestinationAddress.${field}.error.invalid` as const) : FIELD_REQUIRED;
