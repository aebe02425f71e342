/*
 * Holds the form of the destination address step and saves it for one passenger. The initial
 * values come from step data that is read once on mount. Continuing validates all fields, lets the
 * first passenger share or withdraw the address for the others, and has the frame save the
 * differences from the booking.
 */
import { useState } from 'react';

import { useValidatedForm } from '@/components';
import {
  type DestinationAddress,
  getInitialDestinationAddress,
  getStepData,
  listDestinationChanges,
} from '@/domain/checkIn';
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
  const [stepData] = useState(() => getStepData(step));
  const { passenger, journey, hasNextPassenger, isOnlyPassenger, reusedAddress } = stepData;
  const address = useValidatedForm(
    () => getInitialDestinationAddress(stepData),
    findDestinationErrors,
  );
  const isFirstPassenger = paxIndex === 0;
  // Starts ticked only if the first passenger has already shared an address, so returning to the
  // step keeps that choice.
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
      if (!address.validateAll()) return;
      const { form } = address;
      // Has to run for a clear box too, because undefined withdraws an address shared earlier.
      // Later passengers must not touch it.
      if (isFirstPassenger) dispatch(checkInAddressReused(reuse ? form : undefined));
      void frame.saveAndContinue(inState =>
        listDestinationChanges(inState, { passenger, journey, address: form }),
      );
    },
  };
}

/**
 * The form has no country, so it is added for the check. Each error found is replaced by a text
 * key of this step, and a field without one stays undefined.
 */
function findDestinationErrors(
  { phone, ...address }: DestinationAddress,
  initialValues: DestinationAddress,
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
    postalCode: postalCode && getErrorMessage(address.postalCode, 'zipCode'),
    phone: isPhoneNumberValid(phone, initialValues.phone)
      ? undefined
      : getErrorMessage(phone, 'phoneNumber'),
  } as const;
}

/**
 * An empty postal code gives the common required text, while '12345-678' gives
 * 'checkInDestinationAddress.zipCode.error.invalid'.
 */
const getErrorMessage = (entered: string, field: 'zipCode' | 'phoneNumber') =>
  entered ? (`checkInDestinationAddress.${field}.error.invalid` as const) : FIELD_REQUIRED;
