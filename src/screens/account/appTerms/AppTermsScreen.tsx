import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppBar, Markdown, Title } from '@/components';
import { useScreenLog } from '@/hooks/common';
import { useLocalization } from '@/localization';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export function AppTermsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  useScreenLog(NavigationIdentifier.AppTermsScreen);
  return (
    <>
      <AppBar
        iconVariant="BackClose"
        rightIcons={null}
        backgroundColor={styles.page.backgroundColor}
      >
        <Title title={localize('appTerms.title')} centered />
      </AppBar>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.terms, { paddingBottom: 20 + bottom }]}
        tabIndex={0} // so that the arrow keys scroll it
      >
        <Markdown onLinkFailure={logFailure}>{localize('appTerms.terms')}</Markdown>
      </ScrollView>
    </>
  );
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.AppTermsScreen, failure));
