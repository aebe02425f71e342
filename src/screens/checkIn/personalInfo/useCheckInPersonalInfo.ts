import { useState } from 'react';

import { useCheckedForm } from '@/components';
import { useSession } from '@/hooks/account';
import {
  describeStep,
  fillPersonalInfoForm,
  findPersonalInfoErrors,
  listPersonalInfoChanges,
  openNextStep,
  saveStep,
  seatEverybody,
} from '@/hooks/checkIn';
import { PassengerType } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { FrameModal, useCheckInFrame } from '../frame';
import type { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';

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
  const info = useCheckedForm(
    () => fillPersonalInfoForm({ ...described, member: user }),
    entered => findPersonalInfoErrors(entered, { passenger, passengerTypes, departure }),
  );

  const save = async () => {
    if (!(await seatEverybody())) return frame.setError(SEATS_MISSING);
    await saveStep(held => listPersonalInfoChanges(held, passenger, info.form));
    openNextStep(step);
  };

  return {
    frame,
    passenger,
    journeyKey: journey?.journeyKey,
    isTransborder,
    info,
    continueToNextPassenger:
      passenger.passengerType !== PassengerType.Adult && !isTransborder && hasNextPassenger,

    onSubmit() {
      if (info.checkAll()) void frame.write(FrameModal.Loading, save);
    },
  };
}
