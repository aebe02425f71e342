import { ScrollView, Text } from 'react-native';

import {
  AppBottomSheet,
  BaseTextInput,
  Button,
  Checkbox,
  HeadingText,
  PhoneNumberInput,
  TextWithLinks,
  useFields,
} from '@/components';
import { useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { CheckInFrame, getStepStyles } from '../frame';
import { CheckInContactInfoModal, useCheckInContactInfo } from './useCheckInContactInfo';

export function CheckInContactInfoScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const { paxIndex } = useRouteParams(NavigationIdentifier.CheckInContactInfoScreen);
  const screen = useCheckInContactInfo(paxIndex);
  const { frame, contact } = screen;
  const { text } = useFields(contact);
  const continueText = localize(
    screen.isNextPassengerNext
      ? 'checkInContactInfo.continueToNextPassengerCta'
      : 'checkInContactInfo.continueCta',
  );
  return (
    <CheckInFrame
      frame={frame}
      title="checkInContactInfo.stepTitle"
      loadingTitle="checkInContactInfo.loading"
      passenger={screen.passenger}
      ownModals={{
        [CheckInContactInfoModal.SmsNotificationsSheet]: () => (
          <AppBottomSheet
            wrapContent
            title={localize('checkInContactInfo.smsNotifications.sheet.title')}
            onDismiss={frame.closeModal}
          >
            <ScrollView contentContainerStyle={styles.sheet}>
              <TextWithLinks
                items={[
                  { text: localize('checkInContactInfo.smsNotifications.sheet.body') },
                  {
                    text: localize(
                      'checkInContactInfo.smsNotifications.sheet.smsTermsAndConditionsLink',
                    ),
                    action: screen.openSmsTermsAndConditionsURL,
                  },
                ]}
                accessibilityLabel={localize(
                  'checkInContactInfo.smsNotifications.sheet.bodyAccessibilityLabel',
                )}
                textStyle={styles.sheetText}
                linkStyle={styles.link}
              />
            </ScrollView>
          </AppBottomSheet>
        ),
      }}
    >
      <HeadingText
        headingLevel="h3"
        title={localize('checkInContactInfo.title')}
        style={styles.title}
      />
      <Text style={styles.text}>{localize('checkInContactInfo.subtitle')}</Text>
      <BaseTextInput
        placeholder={localize('checkInContactInfo.email.label')}
        autoComplete="email"
        keyboardType="email-address"
        {...text('email')}
      />
      <PhoneNumberInput
        placeholder={localize('checkInContactInfo.phoneNumber.label')}
        {...text('phoneNumber')}
        rightIcon="info"
        isRightIconVisible
        rightIconAccessibilityLabel={localize(
          'checkInContactInfo.fields.informationButton.accessibilityLabel',
        )}
        rightIconOnPress={screen.openSmsNotificationsSheet}
      />
      {screen.showReuseInfo && (
        <Checkbox
          label={localize('checkInContactInfo.reuseInfo.label')}
          isChecked={screen.reuseInfo}
          onChange={screen.setReuseInfo}
        />
      )}
      <Button
        variant="secondary"
        text={continueText}
        accessibilityText={
          contact.errors.email || contact.errors.phoneNumber
            ? localize('checkInContactInfo.continue.accessibility.verifyYourInput')
            : continueText
        }
        onPress={screen.onSubmit}
      />
    </CheckInFrame>
  );
}
