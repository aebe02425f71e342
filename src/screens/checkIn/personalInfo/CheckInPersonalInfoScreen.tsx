/*
 * Draws the personal details form of one passenger. What can be edited depends on who that is:
 * first and last name are read-only, and for an infant the middle name, gender and date of birth
 * are locked as well. Info icons on the number fields set a modal in the frame, and `ownModals`
 * maps each modal to a sheet with the matching explanation. Submitting is left to the hook, which
 * validates, saves and moves on.
 */
import { Text } from 'react-native';

import {
  BaseTextInput,
  BaseTextInputState,
  Button,
  DatePicker,
  DropdownPicker,
  HeadingText,
  TextWithLinks,
  useFields,
} from '@/components';
import { CANADIAN_TRAVELLER_NUMBER_PREFIX } from '@/domain/checkIn';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { getFormattedQuiloraNumber, getGenders } from '@/model/validation';
import { clock } from '@/platform/clock';
import { useTheme } from '@/theme';

import { CheckInFrame, TransborderMessage, getStepStyles } from '../frame';
import { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';
import { PersonalInfoSheet } from './PersonalInfoSheet';
import { useCheckInPersonalInfo } from './useCheckInPersonalInfo';

const { Disabled } = BaseTextInputState;
/**
 * The same constants serve as keys of `ownModals` and as arguments of the info icons. That shared
 * value is what ties an icon to its sheet.
 */
const { QuiloraSheet, KnownTravellerSheet, CanadianKnownTravellerSheet } = CheckInPersonalInfoModal;

export function CheckInPersonalInfoScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useCheckInPersonalInfo();
  const { frame, passenger, isTransborder } = screen;
  // The order of props matters where these results are spread. The middle name sets
  // `baseTextInputState` after `text('middleName')`, so that an infant's field is disabled
  // whatever state the form's props carry. The icon props of the two traveller numbers also follow
  // the spread.
  const { text, choice, date } = useFields(screen.info);

  // The sheets differ only in their `modal`, which selects the texts. Closing any of them clears
  // the frame's current modal.
  const drawSheet = (modal: CheckInPersonalInfoModal) => (
    <PersonalInfoSheet modal={modal} onDismiss={frame.closeModal} />
  );
  // Builds the props that show an info icon at the right of a field and open the given sheet. `as
  // const` keeps the literal type 'info', which would otherwise widen to string. The accessibility
  // label is the same for each field, so it says what the icon does and not which number it
  // belongs to.
  const getInfoIconProps = (modal: CheckInPersonalInfoModal) => ({
    rightIcon: 'info' as const,
    isRightIconVisible: true,
    rightIconAccessibilityLabel: localize(
      'checkInPersonalInfo.fields.informationButton.accessibilityLabel',
    ),
    // The frame holds one modal at a time, so this replaces whatever was set before.
    rightIconOnPress: () => frame.setModal(modal),
  });
  // An infant's date of birth is shown as text, cut to its first ten characters: an ISO timestamp
  // loses everything from the `T` on, and a missing date leaves the field empty. Other passengers
  // get a picker whose latest date is the current time. The Quilora field is left out altogether
  // when the passenger has no such number.
  return (
    <CheckInFrame
      frame={frame}
      title="checkInPersonalInfo.stepTitle"
      loadingTitle="checkInPersonalInfo.loading"
      passenger={passenger}
      subject={{ PassengerKey: passenger.passengerKey, JourneyKey: screen.journeyKey }}
      ownModals={{
        // Functions, so a sheet is built only when its entry is called.
        [QuiloraSheet]: () => drawSheet(QuiloraSheet),
        [KnownTravellerSheet]: () => drawSheet(KnownTravellerSheet),
        [CanadianKnownTravellerSheet]: () => drawSheet(CanadianKnownTravellerSheet),
      }}
    >
      {isTransborder && (
        <>
          <TransborderMessage />
          <TextWithLinks
            items={[
              {
                text: localize('checkInPersonalInfo.transborder.tsaPrivacyPolicyLink'),
                // Wrapped in a function so that the browser opens on a press and not while the
                // screen is being drawn.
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
        {...text('middleName')}
        baseTextInputState={passenger.isInfant && Disabled}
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
        {...choice('gender')}
      />
      {passenger.isInfant ? (
        <BaseTextInput
          placeholder={localize('checkInPersonalInfo.dateOfBirth.label')}
          baseTextInputState={Disabled}
          baseTextInputValue={passenger.dateOfBirth?.slice(0, 10) ?? ''}
        />
      ) : (
        <DatePicker
          placeholder={localize('checkInPersonalInfo.dateOfBirth.label')}
          maxDate={clock.now()}
          {...date('dateOfBirth')}
        />
      )}
      {passenger.quiloraNumber && (
        <BaseTextInput
          placeholder={localize('checkInPersonalInfo.quiloraNumber.label')}
          accessibilityLabel={localize('checkInPersonalInfo.quiloraNumber.accessibilityLabel')}
          baseTextInputState={Disabled}
          baseTextInputValue={getFormattedQuiloraNumber(passenger.quiloraNumber)}
          {...getInfoIconProps(QuiloraSheet)}
        />
      )}
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.knownTravellerNumber.label')}
        autoCapitalize="characters"
        {...text('knownTravellerNumber')}
        {...getInfoIconProps(KnownTravellerSheet)}
      />
      <BaseTextInput
        placeholder={localize('checkInPersonalInfo.canadianKnownTravellerNumber.label')}
        prefix={CANADIAN_TRAVELLER_NUMBER_PREFIX}
        autoCapitalize="characters"
        {...text('canadianKnownTravellerNumber')}
        {...getInfoIconProps(CanadianKnownTravellerSheet)}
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
