/*
 * Holds the state and actions of the contact step for one passenger of the check-in. The step data
 * is read once on mount and fills the form with its initial values. On submit, a valid form is
 * first recorded in the app state and then saved through the frame, unless the booking already
 * holds the same contact. A first failed save is passed on to the frame, while a later one is only
 * logged.
 */
import { useRef, useState } from 'react';

import { useValidatedForm } from '@/components';
import { useSession } from '@/domain/account';
import { getInitialContact, getStepData, isContactSaved, saveContact } from '@/domain/checkIn';
import { openBrowser } from '@/domain/common';
import { BrowserLink } from '@/model/limits';
import type { ContactDetails } from '@/model/records';
import { isEmailValid, isPhoneNumberValid } from '@/model/validation';
import { checkInContactGiven, NavigationIdentifier, useAppDispatch } from '@/state';

import { useCheckInFrame } from '../frame';

export enum CheckInContactInfoModal {
  SmsNotificationsSheet = 'smsNotificationsSheet',
}

const SCREEN = NavigationIdentifier.CheckInContactInfoScreen;

export function useCheckInContactInfo(paxIndex: number) {
  const step = { screen: SCREEN, paxIndex };
  const isFirstPassenger = paxIndex === 0;
  const dispatch = useAppDispatch();
  const frame = useCheckInFrame<CheckInContactInfoModal>(step);
  const { user } = useSession();
  // The initializer runs only on mount, so dispatches made by this step do not change the
  // passenger or the flags while the page is open.
  const [stepData] = useState(() => getStepData(step));
  const { passenger } = stepData;
  const contact = useValidatedForm(
    () => getInitialContact({ ...stepData, isFirstPassenger, member: user }),
    findContactErrors,
  );
  const [reuseInfo, setReuseInfo] = useState(stepData.reusedContact !== undefined);
  // A ref survives re-renders and does not cause one. It is not reset, so a failure counts for as
  // long as the page is mounted.
  const hasFailed = useRef(false);

  return {
    frame,
    passenger,
    contact,
    showReuseInfo: isFirstPassenger && !stepData.isOnlyPassenger,
    reuseInfo,
    setReuseInfo,
    isNextPassengerNext: stepData.hasNextPassenger && !stepData.isTransborder,
    openSmsNotificationsSheet: () => frame.setModal(CheckInContactInfoModal.SmsNotificationsSheet),
    openSmsTermsAndConditionsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),

    onSubmit() {
      if (!contact.validateAll()) return;
      const details = contact.form;
      const { passengerKey = '' } = passenger;
      // Recorded before the save begins, so the entered contact stays in the app state even if
      // saving fails.
      dispatch(checkInContactGiven({ passengerKey, contact: details, isForAll: reuseInfo }));

      const save = async () => {
        try {
          await saveContact(passenger, details);
        } catch (failure) {
          // The airline only uses this contact for updates about the flight. So after a second failure, the check-in continues
          // without saving it.
          if (!hasFailed.current) {
            hasFailed.current = true;
            throw failure;
          }
          // Returning normally here makes the save count as done.
          frame.logFailure(failure);
        }
      };
      void frame.saveAndContinue(inState =>
        isContactSaved(inState, passenger, details) ? [] : [save],
      );
    },
  };
}

const findContactErrors = ({ email, phoneNumber }: ContactDetails, initialValues: ContactDetails) =>
  ({
    email: isEmailValid(email) ? undefined : getErrorMessage('email', email),
    phoneNumber: isPhoneNumberValid(phoneNumber, initialValues.phoneNumber)
      ? undefined
      : getErrorMessage('phoneNumber', phoneNumber),
  }) as const;

/**
 * An empty field is reported as missing and any other as invalid: an empty email gives
 * 'checkInContactInfo.email.error.required', and 'abc' would end in 'invalid'.
 */
const getErrorMessage = (field: keyof ContactDetails, entered: string) =>
  `checkInContactInfo.${field}.error.${entered ? 'invalid' : 'required'}` as const;
