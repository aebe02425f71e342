import { Text, View } from 'react-native';

import {
  BaseTextInput,
  Button,
  Checkbox,
  getFieldState,
  PasswordInput,
  TextWithLinks,
} from '@/components';
import { openBrowser } from '@/hooks/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStepStyles, SignUpFrame } from '../frame';
import { useSignUpCreateAccountScreen } from './useSignUpCreateAccountScreen';

const REQUIREMENTS = ['label', 'minLength', 'maxLength', 'upperCase', 'digit'] as const;

export function SignUpCreateAccountScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useSignUpCreateAccountScreen();
  const { form, errors } = screen;
  const describeField = (field: keyof typeof form) => ({
    placeholder: localize(`signUp.createAccount.${field}.label`),
    baseTextInputValue: form[field],
    baseTextInputState: getFieldState(errors[field]),
    assistiveText: errors[field] && localize(errors[field]),
    onEndEditing: () => screen.onFieldSubmit(field),
  });
  const agreement = [
    { text: localize('signUp.createAccount.quiloraTerms.agree') },
    {
      text: localize('signUp.createAccount.quiloraTerms.termsAndConditions'),
      action: () => openBrowser(BrowserLink.QuiloraTermsAndConditions),
    },
    { text: localize('signUp.createAccount.quiloraTerms.program') },
  ];
  return (
    <SignUpFrame
      frame={screen.frame}
      stepLabel="signUp.createAccount.step"
      title="signUp.createAccount.title"
    >
      <BaseTextInput
        autoComplete="username"
        keyboardType="email-address"
        onChangeText={screen.onEmailChange}
        {...describeField('email')}
      />
      <PasswordInput isNew onChangeText={screen.onPasswordChange} {...describeField('password')} />
      <PasswordInput
        isNew
        onChangeText={screen.onPasswordConfirmationChange}
        {...describeField('confirmation')}
      />
      <View>
        {REQUIREMENTS.map(requirement => (
          <Text key={requirement} style={styles.text}>
            {localize(`signUp.createAccount.password.requirements.${requirement}`)}
          </Text>
        ))}
      </View>
      <Checkbox
        centered={false}
        label={agreement.map(({ text }) => text).join('')}
        isChecked={screen.agreedToTerms}
        onChange={screen.setAgreedToTerms}
      >
        <TextWithLinks items={agreement} textStyle={styles.text} linkStyle={styles.link} />
      </Checkbox>
      <Button
        variant="secondary"
        text={localize('signUp.createAccount.cta')}
        enabled={screen.continueEnabled}
        onPress={screen.onContinue}
      />
    </SignUpFrame>
  );
}
