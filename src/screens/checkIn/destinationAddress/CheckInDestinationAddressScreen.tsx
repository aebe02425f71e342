/*
 * Renders the form for a passenger's address at the destination, which is always in the United
 * States. The route supplies the index of the passenger, and useCheckInDestinationAddress supplies
 * the form, its checks and the continue action. The inputs are bound to the form by field name, so
 * values and errors pass through useFields and not through this component. The checkbox for
 * reusing the address appears only when the hook allows it.
 */
import {
  BaseTextInput,
  Button,
  Checkbox,
  DropdownPicker,
  HeadingText,
  PhoneNumberInput,
  useFields,
} from '@/components';
import { useLocalization } from '@/localization';
import { getProvinceList } from '@/model/addresses';
import { CountryCode } from '@/model/enumerations';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { CheckInFrame, getStepStyles } from '../frame';
import { useCheckInDestinationAddress } from './useCheckInDestinationAddress';

export function CheckInDestinationAddressScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const { paxIndex } = useRouteParams(NavigationIdentifier.CheckInDestinationAddressScreen);
  const screen = useCheckInDestinationAddress(paxIndex);
  // Both return props to spread on an input: `text` for typed fields and `choice` for the
  // dropdown. The name given has to be a field of the address form.
  const { text, choice } = useFields(screen.address);
  // The list of states is fixed to the same country that the hook uses for validation, so the two
  // have to change together. The second address line is optional and gets no error. The button's
  // text tells whether another passenger follows, but the action is the same in both cases.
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
        {...text('lineOne', 'checkInDestinationAddress.assisstiveText')}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.address.label')}
        autoCapitalize="words"
        {...text('lineTwo')}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.city.label')}
        autoCapitalize="words"
        {...text('city')}
      />
      <DropdownPicker
        placeholder={localize('checkInDestinationAddress.state.label')}
        dropdownPickerList={getProvinceList(CountryCode.US)}
        {...choice('provinceState')}
      />
      <BaseTextInput
        placeholder={localize('checkInDestinationAddress.zipCode.label')}
        {...text('postalCode')}
      />
      <PhoneNumberInput
        placeholder={localize('checkInDestinationAddress.phoneNumber.label')}
        {...text('phone')}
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
