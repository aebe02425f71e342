import {
  BaseTextInput,
  Button,
  Checkbox,
  DropdownPicker,
  getFieldState,
  HeadingText,
  PhoneNumberInput,
} from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { CheckInFrame, getStepStyles } from '../frame';
import { useCheckInDestinationAddress } from './useCheckInDestinationAddress';

export function CheckInDestinationAddressScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const { paxIndex } = useRouteParams(NavigationIdentifier.CheckInDestinationAddressScreen);
  const screen = useCheckInDestinationAddress(paxIndex);
  const { form, phoneNumber, errors } = screen;
  const describeText = (error: TextKey | undefined) => ({
    baseTextInputState: getFieldState(error),
    assistiveText: error && localize(error),
  });
  return (
    <CheckInFrame
      frame={screen.frame}
      title="checkInDestinationAddress.stepTitle"
      loadingTitle="checkInDestinationAddress.loading"
      passenger={screen.passenger}
    >
      <HeadingText
        headingLevel="h3"
        title={localize('checkInDestinationAddress.header')}
        style={styles.title}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.usAddress.label')}
        autoCapitalize="words"
        baseTextInputValue={form.addressLineOne}
        onChangeText={form.setAddressLineOne}
        onEndEditing={form.onAddressLineOneChange}
        baseTextInputState={getFieldState(errors.usAddress)}
        assistiveText={localize(errors.usAddress ?? 'checkInDestinationAddress.assisstiveText')}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.address.label')}
        autoCapitalize="words"
        baseTextInputValue={form.addressLineTwo}
        onChangeText={form.setAddressLineTwo}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.city.label')}
        autoCapitalize="words"
        baseTextInputValue={form.city}
        onChangeText={form.setCity}
        onEndEditing={form.onCityChange}
        {...describeText(errors.city)}
      />
      <DropdownPicker
        placeholder={localize('checkInDestinationAddress.state.label')}
        dropdownPickerList={form.provinceList}
        selectedPickerItem={form.province}
        onValueChange={form.onProvinceChange}
        hasError={!!errors.state}
        assistiveText={errors.state && localize(errors.state)}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.zipCode.label')}
        baseTextInputValue={form.postalCode}
        onChangeText={form.setPostalCode}
        onEndEditing={text => form.onPostalCodeChange(text)}
        {...describeText(errors.zipCode)}
      />
      <PhoneNumberInput
        placeholder={localize('checkInDestinationAddress.phoneNumber.label')}
        baseTextInputValue={phoneNumber.text}
        onChangeText={phoneNumber.onChange}
        onEndEditing={phoneNumber.onSubmit}
        {...describeText(errors.phoneNumber)}
      />
      {screen.showReuseCheck && (
        <Checkbox
          label={localize('checkInDestinationAddress.checkbox.label')}
          isChecked={screen.reuse}
          onChange={screen.setReuse}
        />
      )}
      <Button
        variant="secondary"
        text={localize(
          screen.hasNextPassenger
            ? 'checkInDestinationAddress.continueNextPassengerCta'
            : 'checkInDestinationAddress.continueCta',
        )}
        onPress={screen.onContinue}
      />
    </CheckInFrame>
  );
}
