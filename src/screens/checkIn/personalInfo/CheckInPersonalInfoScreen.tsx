import { Text } from 'react-native';

import {
  BaseTextInput,
  BaseTextInputState,
  Button,
  DatePicker,
  DropdownPicker,
  getFieldState,
  HeadingText,
  TextWithLinks,
} from '@/components';
import { CANADIAN_TRAVELLER_NUMBER_PREFIX } from '@/hooks/checkIn';
import { openBrowser } from '@/hooks/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { getFormattedQuiloraNumber, getGenders } from '@/model/validation';
import { clock } from '@/platform/clock';
import { useTheme } from '@/theme';

import { CheckInFrame, TransborderNotice, getStepStyles } from '../frame';
import { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';
import { PersonalInfoSheet } from './PersonalInfoSheet';
import { type TravelNumberField, useCheckInPersonalInfo } from './useCheckInPersonalInfo';

const { Disabled } = BaseTextInputState;
const { QuiloraSheet, KnownTravellerSheet, CanadianKnownTravellerSheet } = CheckInPersonalInfoModal;

export function CheckInPersonalInfoScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useCheckInPersonalInfo();
  const { frame, passenger, isTransborder, form, errors } = screen;

  const drawSheet = (modal: CheckInPersonalInfoModal) => (
    <PersonalInfoSheet modal={modal} onDismiss={frame.closeModal} />
  );
  const describeInfoIcon = (modal: CheckInPersonalInfoModal) => ({
    rightIcon: 'info' as const,
    isRightIconVisible: true,
    rightIconAccessibilityLabel: localize(
      'checkInPersonalInfo.fields.informationButton.accessibilityLabel',
    ),
    rightIconOnPress: () => frame.setModal(modal),
  });
  const describeNumber = (field: TravelNumberField, modal: CheckInPersonalInfoModal) => ({
    ...describeInfoIcon(modal),
    autoCapitalize: 'characters' as const,
    baseTextInputValue: form[field],
    baseTextInputState: getFieldState(errors[field]),
    assistiveText: errors[field] && localize(errors[field]),
    onChangeText: (text: string) => screen.onNumberChange(field, text),
    onEndEditing: () => screen.onNumberSubmit(field),
  });
  return (
    <CheckInFrame
      frame={frame}
      title="checkInPersonalInfo.stepTitle"
      loadingTitle="checkInPersonalInfo.loading"
      passenger={passenger}
      subject={{ PassengerKey: passenger.passengerKey, JourneyKey: screen.journeyKey }}
      ownModals={{
        [QuiloraSheet]: () => drawSheet(QuiloraSheet),
        [KnownTravellerSheet]: () => drawSheet(KnownTravellerSheet),
        [CanadianKnownTravellerSheet]: () => drawSheet(CanadianKnownTravellerSheet),
      }}
    >
      {isTransborder && (
        <>
          <TransborderNotice />
          <TextWithLinks
            items={[
              {
                text: localize('checkInPersonalInfo.transborder.tsaPrivacyPolicyLink'),
                action: () => openBrowser(BrowserLink.TSAPrivacyPolicy),
              },
            ]}
            linkStyle={styles.link}
          />
        </>
      )}
      <HeadingText
        headingLevel="h3"
        title={localize('checkInPersonalInfo.title')}
        style={styles.title}
      />
      <Text style={styles.text}>
        {localize(
          isTransborder
            ? 'checkInPersonalInfo.transborder.subtitle'
            : 'checkInPersonalInfo.subtitle',
        )}
      </Text>
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.firstName.label')}
        baseTextInputState={Disabled}
        baseTextInputValue={passenger.firstName ?? ''}
      />
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.middleName.label')}
        autoCapitalize="words"
        baseTextInputState={passenger.isInfant && Disabled}
        baseTextInputValue={form.middleName}
        onChangeText={screen.setMiddleName}
      />
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.lastName.label')}
        baseTextInputState={Disabled}
        baseTextInputValue={passenger.lastName ?? ''}
      />
      <DropdownPicker
        title={localize('checkInPersonalInfo.gender.label')}
        placeholder={localize('checkInPersonalInfo.gender.label')}
        enabled={!passenger.isInfant}
        dropdownPickerList={getGenders(localize)}
        selectedPickerItem={form.gender}
        onValueChange={screen.setGender}
      />
      {passenger.isInfant ? (
        <BaseTextInput
          placeholder={localize('checkInPersonalInfo.dateOfBirth.label')}
          baseTextInputState={Disabled}
          baseTextInputValue={passenger.dateOfBirth?.slice(0, 10) ?? ''}
          assistiveText={errors.dateOfBirth && localize(errors.dateOfBirth)}
        />
      ) : (
        <DatePicker
          placeholder={localize('checkInPersonalInfo.dateOfBirth.label')}
          selectedDate={form.dateOfBirth}
          maxDate={clock.now()}
          hasError={!!errors.dateOfBirth}
          assistiveText={errors.dateOfBirth && localize(errors.dateOfBirth)}
          onDateSelect={screen.onDateOfBirthSubmit}
        />
      )}
      {passenger.quiloraNumber && (
        <BaseTextInput
          placeholder={localize('checkInPersonalInfo.quiloraNumber.label')}
          accessibilityLabel={localize('checkInPersonalInfo.quiloraNumber.accessibilityLabel')}
          baseTextInputState={Disabled}
          baseTextInputValue={getFormattedQuiloraNumber(passenger.quiloraNumber)}
          {...describeInfoIcon(QuiloraSheet)}
        />
      )}
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.knownTravellerNumber.label')}
        {...describeNumber('knownTravellerNumber', KnownTravellerSheet)}
      />
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.canadianKnownTravellerNumber.label')}
        prefix={CANADIAN_TRAVELLER_NUMBER_PREFIX}
        {...describeNumber('canadianKnownTravellerNumber', CanadianKnownTravellerSheet)}
      />
      <Button
        variant="secondary"
        text={localize(
          screen.continueToNextPassenger
            ? 'checkInPersonalInfo.continueToNextPassengerCta'
            : 'checkInPersonalInfo.continueCta',
        )}
        onPress={screen.onSubmit}
      />
    </CheckInFrame>
  );
}
