/*
 * Gives the steps of the sign-up their common surroundings and draws the dialogs that
 * `useSignUpFrame` controls. A step creates the frame state with that hook, passes it in as
 * `frame`, and supplies its form as `children`. Whether `onBack` is given decides the app bar
 * icons and how the sign-up is left.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import {
  AppBar,
  FormScrollView,
  HeadingText,
  InformativeDialog,
  KeyboardAvoidingContainer,
  LoadingPage,
  Modals,
  Title,
  useBottomInsetStyle,
  usePageTitle,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { goBack, NavigationIdentifier, openTab } from '@/state';
import { useTheme } from '@/theme';
import { ExistingEmailDialog } from '@/widgets/member';

import { getStepStyles } from './styles';
import { SignUpModal, type useSignUpFrame } from './useSignUpFrame';

interface SignUpFrameProps {
  /**
   * `setModal` is left out because its parameter type depends on the step's own modals. Under
   * strict function types, a frame with a narrower set would otherwise not fit here.
   */
  frame: Omit<ReturnType<typeof useSignUpFrame<string>>, 'setModal'>;
  /** "Step 2 of 4" */
  stepLabel: TextKey;
  title: TextKey;
  /** Opens the previous step. Missing on the first step, where going back leaves the sign-up. */
  onBack?: () => void;
  /**
   * Keyed by the step's own modal values, which must differ from those of `SignUpModal`.
   */
  ownModals?: Record<string, () => ReactNode>;
  children: ReactNode;
}

/** The app bar, title and modals that all steps of the sign-up have in common. `children` is the form of the step. */
export function SignUpFrame(props: SignUpFrameProps) {
  const { frame, stepLabel, title, onBack, ownModals, children } = props;
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const content = useBottomInsetStyle(styles.content);
  usePageTitle(localize(title));
  useScreenLog(frame.screen);

  // Closes the dialog before navigating. Later steps have other steps beneath them, so they open
  // the tab; on the first step, going back once is enough.
  const exit = () => {
    frame.closeModal();
    if (onBack) openTab(NavigationIdentifier.QuiloraTabScreen);
    else goBack();
  };
  // The shared modals come after `ownModals`, so a step cannot replace them: an own entry named
  // "exit" would be overwritten.
  const modals = {
    ...ownModals,
    [SignUpModal.Loading]: () => <LoadingPage title={localize('myAccount.loading')} />,
    [SignUpModal.Exit]: () => (
      <InformativeDialog
        titleText={localize('signUp.exitModal.title')}
        secondaryText={localize('signUp.exitModal.message')}
        primaryButtonText={localize('signUp.exitModal.cancelCta')}
        onPrimaryButtonPress={frame.closeModal}
        secondaryButtonText={localize('signUp.exitModal.okCta')}
        onSecondaryButtonPress={exit}
        isHorizontalCTAs
      />
    ),
    [SignUpModal.ExistingEmail]: () => <ExistingEmailDialog onClose={frame.closeModal} />,
  };
  // On the first step the left icon opens the exit dialog and there is no right icon. On later
  // steps the left icon goes back and the right one opens the dialog.
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="BackClose"
        leftIcons={[{ onPress: onBack ?? frame.openExitDialog }]}
        rightIcons={onBack ? [{ onPress: frame.openExitDialog }] : null}
        backgroundColor={styles.page.backgroundColor}
      >
        <Title variant="Logo" isLogoAccessible />
      </AppBar>
      <FormScrollView style={styles.page} contentContainerStyle={content}>
        <View>
          <Text style={styles.stepLabel}>{localize(stepLabel)}</Text>
          <HeadingText headingLevel="h2" title={localize(title)} style={styles.title} />
        </View>
        {children}
      </FormScrollView>
      <Modals
        modals={modals}
        currentModal={frame.currentModal}
        error={frame.error}
        onErrorClose={frame.onErrorClose}
      />
    </KeyboardAvoidingContainer>
  );
}
