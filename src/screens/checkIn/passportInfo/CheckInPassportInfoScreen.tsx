/*
 * Draws the passport form of one passenger. The hook owns the form and the frame, and `useFields`
 * turns the form into props that are spread onto each input by field name. The country of issue
 * takes its change handler from the hook instead, because a new country also affects the check of
 * the passport number. The button calls the hook too, which validates before it saves.
 */
import { Text } from 'react-native';

import {
  BaseTextInput,
  Button,
  DatePicker,
  DropdownPicker,
  HeadingText,
  useFields,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { CountryPicker, RedressNumberSheet } from '@/widgets/member';

import { CheckInFrame, getStepStyles } from '../frame';
import { CheckInPassportInfoModal, useCheckInPassportInfo } from './useCheckInPassportInfo';

export function CheckInPassportInfoScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useCheckInPassportInfo();
  const { frame } = screen;
  // Each of these takes a field name and returns the props for one kind of input. A prop written
  // after the spread wins over the same prop inside it, so `onValueChange` of the country of issue
  // has to stay below `choice(...)`.
  const { text, choice, date } = useFields(screen.passport);
  return (
    <CheckInFrame
      frame={frame}
      title="checkInPassportInfo.stepTitle"
      loadingTitle="checkInPassportInfo.loading"
      passenger={screen.passenger}
      ownModals={{
        // Opened by the info icon of the redress number field. Closing it only clears the frame's
        // current modal, and the form lives in the hook, outside the sheet.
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
        {...choice('countryOfIssuance')}
        onValueChange={screen.onCountryOfIssuanceSubmit}
      />
      <DatePicker
        placeholder={localize('checkInPassportInfo.expiryDate.label')}
        {...date('expirationDate')}
      />
      <BaseTextInput
        placeholder={localize('checkInPassportInfo.passportNumber.label')}
        autoCapitalize="characters"
        {...text('passportNumber')}
      />
      <CountryPicker label="checkInPassportInfo.nationality.label" {...choice('nationality')} />
      <CountryPicker
        label="checkInPassportInfo.countryOfResidence.label"
        {...choice('countryOfResidence')}
      />
      <BaseTextInput
        placeholder={localize('checkInPassportInfo.redressNumber.label')}
        {...text('redressNumber')}
        onInfoPress={screen.openRedressNumberSheet}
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
