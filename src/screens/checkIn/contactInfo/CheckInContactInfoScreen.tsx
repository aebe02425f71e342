import { ScrollView, Text } from 'react-native';

import {
  AppBottomSheet,
  BaseTextInput,
  Button,
  Checkbox,
  getFieldState,
  HeadingText,
  PhoneNumberInput,
  TextWithLinks,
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
  const { frame, email, phoneNumber } = screen;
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
        baseTextInputValue={email.text}
        baseTextInputState={getFieldState(email.error)}
        assistiveText={email.error && localize(email.error)}
        onChangeText={email.onChange}
        onEndEditing={email.onSubmit}
      />
      <PhoneNumberInput
        placeholder={localize('checkInContactInfo.phoneNumber.label')}
        baseTextInputValue={phoneNumber.text}
        baseTextInputState={getFieldState(phoneNumber.error)}
        assistiveText={phoneNumber.error && localize(phoneNumber.error)}
        onChangeText={phoneNumber.onChange}
        onEndEditing={phoneNumber.onSubmit}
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
          email.error || phoneNumber.error
            ? localize('checkInContactInfo.continue.accessibility.verifyYourInput')
            : continueText
        }
        onPress={screen.onSubmit}
      />
    </CheckInFrame>
  );
}
