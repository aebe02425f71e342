import { useRef, useState } from 'react';

import { useSession } from '@/hooks/account';
import { describeStep, fillContact, isContactSaved, saveContact } from '@/hooks/checkIn';
import { openBrowser } from '@/hooks/common';
import type { TextKey } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { isEmailValid, isPhoneNumberValid } from '@/model/validation';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { checkInContactGiven, NavigationIdentifier, useAppDispatch } from '@/state';

import { useCheckedField, useCheckInFrame } from '../frame';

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
  const [described] = useState(() => describeStep(step));
  const { passenger } = described;
  const [known] = useState(() => fillContact({ ...described, isFirstPassenger, member: user }));
  const email = useCheckedField(known.email, validateEmail);
  const phoneNumber = useCheckedField(known.phoneNumber, validatePhoneNumber);
  const [reuseInfo, setReuseInfo] = useState(described.reusedContact !== undefined);
  const hasFailed = useRef(false);

  return {
    frame,
    passenger,
    email,
    phoneNumber,
    showReuseInfo: isFirstPassenger && !described.isOnlyPassenger,
    reuseInfo,
    setReuseInfo,
    isNextPassengerNext: described.hasNextPassenger && !described.isTransborder,
    openSmsNotificationsSheet: () => frame.setModal(CheckInContactInfoModal.SmsNotificationsSheet),
    openSmsTermsAndConditionsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),

    onSubmit() {
      const areValid = [email.onSubmit(), phoneNumber.onSubmit()];
      if (areValid.includes(false)) return;
      const details = { email: email.text, phoneNumber: phoneNumber.text };
      const { passengerKey = '' } = passenger;
      dispatch(checkInContactGiven({ passengerKey, contact: details, isForAll: reuseInfo }));

      const save = async () => {
        try {
          await saveContact(passenger, details);
        } catch (failure) {
          // News of the flight is not worth a missed one: whoever has tried twice goes on without.
          if (!hasFailed.current) {
            hasFailed.current = true;
            throw failure;
          }
          logger.log(convertErrorToLoggerEvent(SCREEN, failure));
        }
      };
      void frame.goOn(held => (isContactSaved(held, passenger, details) ? [] : [save]));
    },
  };
}

function validateEmail(email: string): TextKey | undefined {
  if (!email) return 'checkInContactInfo.email.error.required';
  return isEmailValid(email) ? undefined : 'checkInContactInfo.email.error.invalid';
}

function validatePhoneNumber(phoneNumber: string): TextKey | undefined {
  if (!phoneNumber) return 'checkInContactInfo.phoneNumber.error.required';
  return isPhoneNumberValid(phoneNumber)
    ? undefined
    : 'checkInContactInfo.phoneNumber.error.invalid';
}
