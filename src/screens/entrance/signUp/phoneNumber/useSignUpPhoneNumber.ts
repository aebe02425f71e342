/*
 * Runs the step that creates the account. Entries from the earlier steps arrive as route
 * parameters and are sent to joinQuilora together with the phone form. The outcome decides what
 * follows: a taken email opens a modal, a former name opens a dialog first, and otherwise the
 * account-created screen opens at once.
 */
import { useState } from 'react';

import { useValidatedForm } from '@/components';
import { EmailTaken, joinQuilora } from '@/domain/account';
import { openBrowser } from '@/domain/common';
import { NavitairePhoneType } from '@/model/enumerations';
import { BrowserLink } from '@/model/limits';
import { isPhoneNumberValid } from '@/model/validation';
import { firebaseEventLogger } from '@/services/logger';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { SignUpModal, useSignUpFrame } from '../frame';

export enum SignUpPhoneNumberModal {
  SMSNotificationSheet = 'smsNotificationSheet',
  /** The account has the name that was entered at an earlier attempt to join. */
  FormerName = 'formerName',
}

const SCREEN = NavigationIdentifier.SignUpPhoneNumberScreen;

type NewMember = Awaited<ReturnType<typeof joinQuilora>>;

/**
 * Hands over three values by name, so the rest of the member stays out of the next screen's
 * parameters.
 */
const openAccountCreated = ({ firstName, quiloraNumber, email }: NewMember) =>
  openScreen(NavigationIdentifier.SignUpAccountCreatedScreen, { firstName, quiloraNumber, email });

export function useSignUpPhoneNumber() {
  const params = useRouteParams(SCREEN);
  const frame = useSignUpFrame<SignUpPhoneNumberModal>(SCREEN);
  const phone = useValidatedForm(
    () => ({
      phoneType: params.phoneType ?? NavitairePhoneType.Mobile,
      phoneNumber: params.phoneNumber ?? '',
    }),
    findPhoneErrors,
  );
  // Kept for the former-name dialog, which shows the name and needs the member again when it
  // closes.
  const [newMember, setNewMember] = useState<NewMember>();

  async function join() {
    const { email, password } = params;
    // Both can be absent from the route parameters. The check also narrows their types for the
    // call below.
    if (!email || !password) throw new Error('The first step was left out');
    let member: NewMember;
    try {
      // The form is spread last, so the number on the screen wins over one that came with the
      // parameters.
      member = await joinQuilora({ ...params, email, password, ...phone.form });
    } catch (failure) {
      // A taken email is an expected outcome with its own modal. Other failures are passed on to
      // runWithLoading, which runs this function.
      if (!(failure instanceof EmailTaken)) throw failure;
      frame.setModal(SignUpModal.ExistingEmail);
      return;
    }
    setNewMember(member);
    // Reads the local member, because newMember in this closure still has the value of the render
    // that created it.
    if (member.formerName) frame.setModal(SignUpPhoneNumberModal.FormerName);
    else openAccountCreated(member);
  }

  return {
    frame,
    phone,
    newMember,
    joinCtaEnabled: isPhoneNumberValid(phone.form.phoneNumber),

    openBottomSheet: () => frame.setModal(SignUpPhoneNumberModal.SMSNotificationSheet),
    openSMSTermsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),
    openPrivacyStatementURL: () => openBrowser(BrowserLink.CreateQuiloraPrivacyStatement),

    onFormerNameClose() {
      frame.closeModal();
      if (newMember) openAccountCreated(newMember);
    },
    // Takes the phone entries along without validating them, so that they can come back with the
    // parameters later.
    onBackPressed: () =>
      openScreen(NavigationIdentifier.CreateQuiloraAddressScreen, { ...params, ...phone.form }),
    onJoinCtaPress() {
      void firebaseEventLogger({ event: 'FinalStepOfSignUpButtonTag' });
      void frame.runWithLoading(join);
    },
  };
}

/**
 * Declared below the hook that uses it, which works because the hook runs after the whole module
 * has been evaluated.
 */
const findPhoneErrors = ({ phoneNumber }: { phoneNumber: string }) => ({
  phoneNumber: isPhoneNumberValid(phoneNumber)
    ? undefined
    : ('signUp.phoneNumber.textInput.error' as const),
});
