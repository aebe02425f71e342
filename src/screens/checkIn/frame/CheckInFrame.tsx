import type { ReactNode } from 'react';

import {
  AppBar,
  ChangesLostDialog,
  ExitFlowDialog,
  FormScrollView,
  KeyboardAvoidingContainer,
  LoadingPage,
  Modals,
  Title,
  useBottomInsetStyle,
  useHeaderFocus,
} from '@/components';
import type { CheckInPassenger } from '@/domain/checkIn';
import { type ScreenSubject, useScreenLog } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { getStyles } from './styles';
import { type CheckInFrameState, CheckInModal } from './useCheckInFrame';

interface CheckInFrameProps<OwnModal extends string> {
  frame: CheckInFrameState<OwnModal>;
  title: TextKey;
  loadingTitle: TextKey;
  /** The passenger whom the step is about, if it is only about one. */
  passenger?: CheckInPassenger;
  /** What the step is about, for the log. By default, the index of the passenger. */
  subject?: ScreenSubject;
  ownModals?: Record<OwnModal, () => ReactNode>;
  /** Always visible below the page. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The app bar, passenger and modals that all steps of the check-in have in common. `children` is the content of the step. */
export function CheckInFrame<OwnModal extends string = never>({
  frame,
  title,
  loadingTitle,
  passenger,
  subject = passenger && { PassengerKey: String(frame.step.paxIndex) },
  ownModals,
  footer,
  children,
}: CheckInFrameProps<OwnModal>) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const pageEnd = useBottomInsetStyle(styles.content);
  useScreenLog(frame.step.screen, subject);
  const header = useHeaderFocus({ afterMs: 1500 });
  const modals: Partial<Record<string, () => ReactNode>> = {
    ...ownModals,
    [CheckInModal.Loading]: () => <LoadingPage title={localize(loadingTitle)} />,
    [CheckInModal.ExitCheckIn]: () => (
      <ExitFlowDialog
        titleText={localize('appBar.checkIn.title')}
        secondaryText={localize('appBar.checkIn.body')}
        onCancel={frame.closeModal}
        onAccept={frame.onConfirmExit}
      />
    ),
    [CheckInModal.ChangesLost]: () => <ChangesLostDialog onClose={frame.onChangesLostClose} />,
  };
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="BackClose"
        leftIcons={[{ onPress: frame.onBackPress }]}
        rightIcons={[{ onPress: frame.onExitPress }]}
        backgroundColor={styles.page.backgroundColor}
      >
        <Title ref={header} title={localize(title)} />
      </AppBar>
      {passenger && <PassengerDetailsBar {...passenger} />}
      <FormScrollView style={styles.page} contentContainerStyle={footer ? styles.content : pageEnd}>
        {children}
      </FormScrollView>
      {footer}
      <Modals
        modals={modals}
        currentModal={frame.currentModal}
        error={frame.error}
        onErrorClose={frame.onErrorClose}
      />
    </KeyboardAvoidingContainer>
  );
}
