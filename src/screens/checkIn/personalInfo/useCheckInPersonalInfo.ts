/*
 * Holds the personal info form of one passenger and runs its submission. The route's `paxIndex`
 * picks the passenger, and the step data read on mount fills the form together with the signed-in
 * member. Submitting runs validation, a seat check and the save in that order, and a failure in
 * any of them keeps the next step from opening.
 */
import { useState } from 'react';

import { useValidatedForm } from '@/components';
import { useSession } from '@/domain/account';
import {
  ensureAllHaveSeats,
  findPersonalInfoErrors,
  getInitialPersonalInfoForm,
  getStepData,
  listPersonalInfoChanges,
  openNextStep,
  saveStep,
} from '@/domain/checkIn';
import { PassengerType } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { CheckInModal, useCheckInFrame } from '../frame';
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
  const [stepData] = useState(() => getStepData(step));
  const { passenger, journey, passengerTypes, isTransborder, hasNextPassenger } = stepData;
  const departure = journey?.designator?.departure;
  const info = useValidatedForm(
    () => getInitialPersonalInfoForm({ ...stepData, member: user }),
    entered => findPersonalInfoErrors(entered, { passenger, passengerTypes, departure }),
  );

  // Stands in for the frame's `saveAndContinue`, because the seat check has to come before the
  // save and under the same loading modal.
  const save = async () => {
    // Missing seats are set as an error rather than thrown, so they bypass the frame's failure
    // handler.
    if (!(await ensureAllHaveSeats())) return frame.setError(SEATS_MISSING);
    await saveStep(inState => listPersonalInfoChanges(inState, passenger, info.form));
    openNextStep(step);
  };

  // For `continueToNextPassenger`, an adult gives false even if someone follows, while a child
  // with a follower gives true unless the flight is transborder.
  return {
    frame,
    passenger,
    journeyKey: journey?.journeyKey,
    isTransborder,
    info,
    continueToNextPassenger:
      passenger.passengerType !== PassengerType.Adult && !isTransborder && hasNextPassenger,

    onSubmit() {
      if (info.validateAll()) void frame.runWithLoading(CheckInModal.Loading, save);
    },
  };
}
