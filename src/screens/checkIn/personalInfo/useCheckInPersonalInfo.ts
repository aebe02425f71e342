import { useState } from 'react';

import { useSession } from '@/hooks/account';
import {
  describeStep,
  fillPersonalInfoForm,
  findPersonalInfoErrors,
  listPersonalInfoChanges,
  openNextStep,
  type PersonalInfoErrors,
  type PersonalInfoForm,
  saveStep,
  seatEverybody,
} from '@/hooks/checkIn';
import { PassengerType } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { FrameModal, useCheckInFrame } from '../frame';
import type { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';

type Field = keyof PersonalInfoForm;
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
  const [form, setForm] = useState(() => fillPersonalInfoForm({ ...described, member: user }));
  /** Those that the traveller has left: only they show what is wrong. */
  const [checkedFields, setCheckedFields] = useState<readonly Field[]>([]);

  const departure = journey?.designator?.departure;
  const allErrors = findPersonalInfoErrors(form, { passenger, passengerTypes, departure });
  const errors: PersonalInfoErrors = Object.fromEntries(
    checkedFields.map(field => [field, allErrors[field]]),
  );

  const enter = (entered: Partial<PersonalInfoForm>) => setForm(held => ({ ...held, ...entered }));
  const check = (...fields: Field[]) => setCheckedFields(checked => [...checked, ...fields]);

  const save = async () => {
    if (!(await seatEverybody())) return frame.setError(SEATS_MISSING);
    await saveStep(held => listPersonalInfoChanges(held, passenger, form));
    openNextStep(step);
  };

  return {
    frame,
    passenger,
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
    onNumberChange(field: TravelNumberField, text: string) {
      enter({ [field]: text });
      setCheckedFields(checked => checked.filter(each => each !== field));
    },
    onNumberSubmit: (field: TravelNumberField) => check(field),

    onSubmit() {
      check(...(Object.keys(allErrors) as Field[]));
      if (Object.values(allErrors).some(Boolean)) return;
      void frame.write(FrameModal.Loading, save);
    },
  };
}
