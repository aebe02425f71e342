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
  /** Left out: back to the page before. */
  onBack?: () => void;
  /** Of a form. It makes room for the keyboard. */
  button?: { text: string; enabled: boolean; onPress: () => void };
  /** What covers the page now and then. */
  modals?: ReactNode;
  children: ReactNode;
}

/** A page of the member's account, under a header in the colour of their tier. */
export function AccountPage({ title, onBack, button, modals, children }: AccountPageProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const pageEnd = useBottomInsetStyle(styles.content);
  const isKeyboardVisible = useKeyboardVisible();
  const programLevel = useSession().user?.programLevel;
  // The colour stays while the member signs out.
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
