import { Text } from 'react-native';

import {
  BaseTextInput,
  Button,
  DatePicker,
  DropdownPicker,
  getFieldState,
  HeadingText,
} from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { CountryPicker, RedressNumberSheet } from '@/widgets/member';

import { CheckInFrame, getStepStyles } from '../frame';
import { CheckInPassportInfoModal, useCheckInPassportInfo } from './useCheckInPassportInfo';

export function CheckInPassportInfoScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useCheckInPassportInfo();
  const { frame, form, errors } = screen;
  const describePicker = (error: TextKey | undefined) => ({
    hasError: !!error,
    assistiveText: error && localize(error),
  });
  const describeText = (error: TextKey | undefined) => ({
    baseTextInputState: getFieldState(error),
    assistiveText: error && localize(error),
  });
  return (
    <CheckInFrame
      frame={frame}
      title="checkInPassportInfo.stepTitle"
      loadingTitle="checkInPassportInfo.loading"
      passenger={screen.passenger}
      ownModals={{
        [CheckInPassportInfoModal.RedressNumber]: () => (
          <RedressNumberSheet onDismiss={frame.closeModal} />
        ),
      }}
    >
      <HeadingText
        headingLevel="h3"
        title={localize('checkInPassportInfo.title')}
        style={styles.title}
      />
      <Text style={styles.text}>{localize('checkInPassportInfo.subline')}</Text>
      <DropdownPicker
        placeholder={localize('checkInPassportInfo.countryOfIssue.label')}
        dropdownPickerList={screen.countryOfIssueList}
        selectedPickerItem={form.countryOfIssuance}
        onValueChange={screen.onCountryOfIssuanceSubmit}
        {...describePicker(errors.countryOfIssuance)}
      />
      <DatePicker
        placeholder={localize('checkInPassportInfo.expiryDate.label')}
        selectedDate={form.expirationDate}
        onDateSelect={screen.onExpiryDateSubmit}
        {...describePicker(errors.expirationDate)}
      />
      <BaseTextInput
        placeholder={localize('checkInPassportInfo.passportNumber.label')}
        autoCapitalize="characters"
        baseTextInputValue={form.passportNumber}
        onChangeText={screen.onPassportNumberChange}
        onEndEditing={screen.onPassportNumberSubmit}
        {...describeText(errors.passportNumber)}
      />
      <CountryPicker
        label="checkInPassportInfo.nationality.label"
        country={form.nationality}
        error={errors.nationality}
        onChoose={screen.onNationalitySubmit}
      />
      <CountryPicker
        label="checkInPassportInfo.countryOfResidence.label"
        country={form.countryOfResidence}
        error={errors.countryOfResidence}
        onChoose={screen.onCountryOfResidenceSubmit}
      />
      <BaseTextInput
        placeholder={localize('checkInPassportInfo.redressNumber.label')}
        baseTextInputValue={form.redressNumber}
        onChangeText={screen.onRedressNumberChange}
        onEndEditing={screen.onRedressNumberSubmit}
        rightIcon="info"
        isRightIconVisible
        rightIconAccessibilityLabel={localize('baseTextInput.rightIconAccessibilityLabel.info')}
        rightIconOnPress={screen.openRedressNumberSheet}
        {...describeText(errors.redressNumber)}
      />
      <Button
        variant="secondary"
        text={localize(
          screen.continueToNextPassenger
            ? 'checkInPassportInfo.continueNextPassengerCta'
            : 'checkInPassportInfo.continueCta',
        )}
        onPress={screen.onContinueCTA}
      />
    </CheckInFrame>
  );
}
