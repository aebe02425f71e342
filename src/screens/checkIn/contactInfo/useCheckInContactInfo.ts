import { useRef, useState } from 'react';

import { useCheckedForm } from '@/components';
import { useSession } from '@/hooks/account';
import { describeStep, fillContact, isContactSaved, saveContact } from '@/hooks/checkIn';
import { openBrowser } from '@/hooks/common';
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
  const [described] = useState(() => describeStep(step));
  const { passenger } = described;
  const contact = useCheckedForm(
    () => fillContact({ ...described, isFirstPassenger, member: user }),
    findContactErrors,
  );
  const [reuseInfo, setReuseInfo] = useState(described.reusedContact !== undefined);
  const hasFailed = useRef(false);

  return {
    frame,
    passenger,
    contact,
    showReuseInfo: isFirstPassenger && !described.isOnlyPassenger,
    reuseInfo,
    setReuseInfo,
    isNextPassengerNext: described.hasNextPassenger && !described.isTransborder,
    openSmsNotificationsSheet: () => frame.setModal(CheckInContactInfoModal.SmsNotificationsSheet),
    openSmsTermsAndConditionsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),

    onSubmit() {
      if (!contact.checkAll()) return;
      const details = contact.form;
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
          frame.logFailure(failure);
        }
      };
      void frame.goOn(held => (isContactSaved(held, passenger, details) ? [] : [save]));
    },
  };
}

const findContactErrors = ({ email, phoneNumber }: ContactDetails, filledIn: ContactDetails) =>
  ({
    email: isEmailValid(email) ? undefined : describeError('email', email),
    phoneNumber: isPhoneNumberValid(phoneNumber, filledIn.phoneNumber)
      ? undefined
      : describeError('phoneNumber', phoneNumber),
  }) as const;

const describeError = (field: keyof ContactDetails, entered: string) =>
  `checkInContactInfo.${field}.error.${entered ? 'invalid' : 'required'}` as const;
