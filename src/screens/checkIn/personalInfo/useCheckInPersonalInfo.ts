import { useState } from 'react';

import { useCheckedForm } from '@/components';
import { useSession } from '@/hooks/account';
import {
  describeStep,
  fillPersonalInfoForm,
  findPersonalInfoErrors,
  listPersonalInfoChanges,
  openNextStep,
  type PersonalInfoForm,
  saveStep,
  seatEverybody,
} from '@/hooks/checkIn';
import { PassengerType } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { FrameModal, useCheckInFrame } from '../frame';
import type { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';

export type TravelNumberField = 'knownTravellerNumber' | 'canadianKnownTravellerNumber';

const SCREEN = NavigationIdentifier.CheckInPersonalInfoScreen;

const SEATS_MISSING = createError({
  title: 'checkInPersonalInfo.systemError.modal.title',
  message: 'checkInPersonalInfo.systemError.modal.body',
});

export function useCheckInPersonalInfo() {
  const step = { screen: SCREEN, paxIndex: useRouteParams(SCREEN).paxIndex };
  const frame = useCheckInFrame<CheckInPersonalInfoModal>(step);
  const { user } = useSession();
  const [described] = useState(() => describeStep(step));
  const { passenger, journey, passengerTypes, isTransborder, hasNextPassenger } = described;
  const departure = journey?.designator?.departure;
  const { form, errors, enter, type, check, checkAll } = useCheckedForm(
    () => fillPersonalInfoForm({ ...described, member: user }),
    entered => findPersonalInfoErrors(entered, { passenger, passengerTypes, departure }),
  );

  const save = async () => {
    if (!(await seatEverybody())) return frame.setError(SEATS_MISSING);
    await saveStep(held => listPersonalInfoChanges(held, passenger, form));
    openNextStep(step);
  };

  return {
    frame,
    passenger,
    journeyKey: journey?.journeyKey,
    isTransborder,
    form,
    errors,
    continueToNextPassenger:
      passenger.passengerType !== PassengerType.Adult && !isTransborder && hasNextPassenger,

    setMiddleName: (middleName: string) => enter({ middleName }),
    setGender: (gender: PersonalInfoForm['gender']) => enter({ gender }),
    onDateOfBirthSubmit(dateOfBirth: Date) {
      enter({ dateOfBirth });
      check('dateOfBirth');
    },
    onNumberChange: (field: TravelNumberField, text: string) => type({ [field]: text }),
    onNumberSubmit: (field: TravelNumberField) => check(field),

    onSubmit() {
      if (checkAll()) void frame.write(FrameModal.Loading, save);
    },
  };
}
