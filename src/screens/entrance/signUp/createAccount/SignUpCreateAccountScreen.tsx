/*
 * Draws the first step of the sign-up: email, password, its confirmation, the password rules and
 * the agreement to the terms. `useSignUpCreateAccountScreen` owns the values and decides when the
 * button is enabled. No `onBack` is passed to the frame, so leaving this step asks for
 * confirmation.
 */
import { Text, View } from 'react-native';

import {
  BaseTextInput,
  Button,
  Checkbox,
  PasswordInput,
  TextWithLinks,
  useFields,
} from '@/components';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStepStyles, SignUpFrame } from '../frame';
import { useSignUpCreateAccountScreen } from './useSignUpCreateAccountScreen';

/**
 * Endings of translation keys, shown in this order. `as const` keeps them as literals, so the keys
 * built from them can be checked by type.
 */
const REQUIREMENTS = ['label', 'minLength', 'maxLength', 'upperCase', 'digit'] as const;

export function SignUpCreateAccountScreen() {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const screen = useSignUpCreateAccountScreen();
  const { text } = useFields(screen.account);
  // Builds the label key from the field name, so a new form field needs a translation of the same
  // name.
  const getFieldProps = (field: keyof typeof screen.account.form) => ({
    placeholder: localize(`signUp.createAccount.${field}.label`),
    ...text(field),
  });
  // Used twice: as linked text on the page and, joined, as the label of the checkbox. The parts
  // are joined with an empty string, so spaces between them must be in the translations.
  const agreement = [
    { text: localize('signUp.createAccount.quiloraTerms.agree') },
    {
      text: localize('signUp.createAccount.quiloraTerms.termsAndConditions'),
      action: () => openBrowser(BrowserLink.QuiloraTermsAndConditions),
    },
    { text: localize('signUp.createAccount.quiloraTerms.program') },
  ];
  // `onChangeText` stands after the spread props of the password and so replaces the handler from
  // `text`. In the other order, the confirmation would not be included when the password changes.
  return (
    <SignUpFrame
      frame={screen.frame}
      stepLabel="signUp.createAccount.step"
      title="signUp.createAccount.title"
    >
      <BaseTextInput
        autoComplete="username"
        keyboardType="email-address"
        {...getFieldProps('email')}
      />
      <PasswordInput isNew {...getFieldProps('password')} onChangeText={screen.onPasswordChange} />
      <PasswordInput isNew {...getFieldProps('confirmation')} />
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
