/*
 * Draws the sign-up step that asks for a phone type and number, shows the privacy text and has the
 * button that joins. The state and the actions come from useSignUpPhoneNumber. This component
 * binds the phone form to the two inputs and gives SignUpFrame the modals that belong to this
 * step, keyed by SignUpPhoneNumberModal.
 */
import {
  Button,
  DropdownPicker,
  PhoneNumberBottomSheet,
  PhoneNumberInput,
  TextWithLinks,
  useFields,
} from '@/components';
import { useLocalization } from '@/localization';
import { getPhoneTypes } from '@/model/validation';
import { useTheme } from '@/theme';

import { getStepStyles, SignUpFrame } from '../frame';
import { FormerNameDialog } from './FormerNameDialog';
import { SignUpPhoneNumberModal, useSignUpPhoneNumber } from './useSignUpPhoneNumber';

export function SignUpPhoneNumberScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useSignUpPhoneNumber();
  const { frame } = screen;
  // Both take a field's name and return the props that tie an input to it. They are spread onto
  // the picker and the number input below.
  const { text, choice } = useFields(screen.phone);
  const phoneTypeTitle = localize('signUp.phoneNumber.dropdown.header');
  return (
    <SignUpFrame
      frame={frame}
      stepLabel="signUp.phoneNumber.stepLabel"
      title="signUp.phoneNumber.header"
      onBack={screen.onBackPressed}
      ownModals={{
        // Opened by the info button of the number input. Pressing its link opens the SMS terms in
        // the browser.
        [SignUpPhoneNumberModal.SMSNotificationSheet]: () => (
          <PhoneNumberBottomSheet
            dismissModal={frame.closeModal}
            onPress={screen.openSMSTermsURL}
          />
        ),
        // Appears once the account exists, so closing it goes on to the next screen and not back
        // to the form. newMember is undefined until joining succeeds, hence the optional access.
        [SignUpPhoneNumberModal.FormerName]: () => (
          <FormerNameDialog
            name={screen.newMember?.formerName}
            onClose={screen.onFormerNameClose}
          />
        ),
      }}
    >
      <DropdownPicker
        title={phoneTypeTitle}
        placeholder={phoneTypeTitle}
        dropdownPickerList={getPhoneTypes(localize)}
        {...choice('phoneType')}
      />
      <PhoneNumberInput
        placeholder={localize('signUp.phoneNumber.textInput.placeholder')}
        {...text('phoneNumber')}
        onInfoPress={screen.openBottomSheet}
      />
      <TextWithLinks
        items={[
          { text: localize('signUp.phoneNumber.privacyStatement1') },
          {
            text: localize('signUp.phoneNumber.privacyStatement2'),
            action: screen.openPrivacyStatementURL,
          },
          { text: localize('signUp.phoneNumber.privacyStatement3') },
        ]}
        textStyle={styles.text}
        linkStyle={styles.link}
      />
      <Button
        text={localize('signUp.phoneNumber.joinCTA')}
        enabled={screen.joinCtaEnabled}
        onPress={screen.onJoinCtaPress}
      />
    </SignUpFrame>
  );
}
