import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AppBar,
  Button,
  FormScrollView,
  KeyboardAvoidingContainer,
  ShadowView,
  Title,
  useBottomInsetStyle,
} from '@/components';
import { useSession } from '@/domain/account';
import { useKeyboardVisible, usePrevious } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { Shadows, useTheme } from '@/theme';
import { getQuiloraHeaderColor } from '@/widgets/member';

import { getStyles } from './styles';

interface AccountPageProps {
  title: TextKey;
  /** If missing, the back button returns to the previous page. */
  onBack?: () => void;
  /** The button of a form. Hidden while the keyboard is open. */
  button?: { text: string; enabled: boolean; onPress: () => void };
  modals?: ReactNode;
  children: ReactNode;
}

/** A page of the member's account. Its header has the colour of their tier. */
export function AccountPage({ title, onBack, button, modals, children }: AccountPageProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const pageEnd = useBottomInsetStyle(styles.content);
  const isKeyboardVisible = useKeyboardVisible();
  const programLevel = useSession().user?.programLevel;
  // Keeps the colour while the member signs out.
  const lastLevel = usePrevious(programLevel, level => level !== undefined);
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="BackClose"
        leftIcons={onBack && [{ onPress: onBack }]}
        rightIcons={null}
        mode="dark"
        backgroundColor={getQuiloraHeaderColor(programLevel ?? lastLevel)}
      >
        <Title title={localize(title)} mode="dark" centered />
      </AppBar>
      <FormScrollView
        style={styles.page}
        contentContainerStyle={button ? styles.content : pageEnd}
        tabIndex={0} // so that the arrow keys scroll it
      >
        {children}
      </FormScrollView>
      {button && !isKeyboardVisible && (
        <ShadowView
          shadow={Shadows.elevation5}
          style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}
        >
          <Button {...button} />
        </ShadowView>
      )}
      {modals}
    </KeyboardAvoidingContainer>
  );
}
