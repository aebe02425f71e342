/*
 * Draws the form for the member's details, with state and actions from
 * `useEditAccountInformationScreen`. Editable fields show the hook's form, while first name, last
 * name and gender come straight from `user` and cannot be changed here. Edits go back into the
 * form through the props from `useFields`, or through the hook's own handler for the date of
 * birth. `AccountPage` receives the save button and the modals and places them around the fields.
 */
import { View } from 'react-native';

import {
  BaseTextInput,
  BaseTextInputState,
  Button,
  DatePicker,
  DropdownPicker,
  LoadingPage,
  Modals,
  PhoneNumberBottomSheet,
  PhoneNumberInput,
  useFields,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { MAX_MIDDLE_NAME_LENGTH } from '@/model/limits';
import { noop } from '@/model/utilities';
import { getGenders, getLanguages, getPhoneTypes } from '@/model/validation';
import { clock } from '@/platform/clock';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { ExistingEmailDialog } from '@/widgets/member';

import { AccountPage, HiddenPassword } from '../frame';
import { EditAccountInformationModal } from './editAccountInformationModal';
import { getStyles } from './styles';
import { useEditAccountInformationScreen } from './useEditAccountInformationScreen';

/**
 * The date picker is wired by hand because it works with a `Date`, while the form keeps the date
 * of birth in the format of `formatDateOfBirth`. The hook converts in both directions. The error
 * is a text key, so it is localized only if there is one. `maxDate` is read again at each
 * rendering and rules out future dates.
 */
export function EditAccountInformationScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useEditAccountInformationScreen();
  // `user` can be undefined, for example once the member is signed out. The name fields then fall
  // back to an empty text.
  const { user } = screen;
  const { errors } = screen.information;
  // These return props to spread into a field. Where a prop is given twice, the later one wins, so
  // the position of the spread matters: `onInfoPress` of the phone number comes after it and
  // cannot be replaced by it.
  const { text, choice } = useFields(screen.information);
  useScreenLog(NavigationIdentifier.EditAccountInformationScreen);
  return (
    <AccountPage
      title="editAccountInformation.title"
      button={{
        text: localize('editAccountInformation.saveChanges'),
        enabled: screen.isCtaEnabled,
        onPress: screen.onSaveChangesPress,
      }}
      modals={
        <Modals
          modals={{
            // Opening the SMS terms does not change `currentModal`, so the sheet is still the
            // current modal when the member returns from the browser.
            [EditAccountInformationModal.PhoneNumber]: () => (
              <PhoneNumberBottomSheet
                dismissModal={screen.closeModal}
                onPress={screen.openSMSTermsURL}
              />
            ),
            // Gets no close action, unlike the other two, because the save that opened it is still
            // running.
            [EditAccountInformationModal.Loading]: () => (
              <LoadingPage title={localize('myAccount.loading')} />
            ),
            // Closing only clears the modal. The entries stay in the form, so the member can
            // correct the email and save again.
            [EditAccountInformationModal.EmailExistsError]: () => (
              <ExistingEmailDialog onClose={screen.closeModal} />
            ),
          }}
          currentModal={screen.currentModal}
          error={screen.error}
          onErrorClose={screen.onErrorClose}
        />
      }
    >
      <BaseTextInput
        placeholder={localize('accountInformation.firstName')}
        baseTextInputState={BaseTextInputState.Disabled}
        baseTextInputValue={user?.firstName ?? ''}
      />
      <BaseTextInput
        placeholder={localize('accountInformation.middleName')}
        autoCapitalize="words"
        autoComplete="additional-name"
        maxLength={MAX_MIDDLE_NAME_LENGTH}
        {...text('middleName', 'editAccountInformation.middleName.assistiveText')}
      />
      <BaseTextInput
        placeholder={localize('accountInformation.lastName')}
        baseTextInputState={BaseTextInputState.Disabled}
        baseTextInputValue={user?.lastName ?? ''}
      />
      <BaseTextInput
        placeholder={localize('accountInformation.email')}
        autoComplete="email"
        keyboardType="email-address"
        {...text('email')}
      />
      <DropdownPicker
        placeholder={localize('editAccountInformation.phoneType')}
        dropdownPickerList={getPhoneTypes(localize)}
        {...choice('phoneType')}
      />
      <PhoneNumberInput
        placeholder={localize('accountInformation.phone')}
        {...text('phoneNumber')}
        onInfoPress={screen.onPhoneNumberTooltipPress}
      />
      <DatePicker
        isLocalDate
        placeholder={localize('accountInformation.dateOfBirth')}
        selectedDate={screen.dateOfBirth}
        maxDate={clock.now()}
        hasError={!!errors.dateOfBirth}
        assistiveText={errors.dateOfBirth && localize(errors.dateOfBirth)}
        onDateSelect={screen.onDateOfBirthSelect}
      />
      <DropdownPicker
        enabled={false}
        placeholder={localize('accountInformation.gender')}
        dropdownPickerList={getGenders(localize)}
        selectedPickerItem={user?.gender}
        onValueChange={noop}
      />
      <DropdownPicker
        placeholder={localize('accountInformation.preferredLanguage')}
        dropdownPickerList={getLanguages(localize)}
        {...choice('preferredLanguage')}
      />
      <View style={styles.password}>
        <HiddenPassword />
        <Button
          variant="link"
          underlined
          text={localize('editAccountInformation.changePassword')}
          accessibilityRole="button"
          onPress={screen.onChangePasswordPress}
        />
      </View>
    </AccountPage>
  );
}
