/*
 * Shows the app's terms as a scrollable Markdown page under a bar with a close button. The text
 * comes from the localization, so it follows the language. A link that fails is logged under this
 * screen's name, and the traveller gets no message from here.
 */
import { ScrollView } from 'react-native';

import { AppBar, Markdown, Title, useBottomInsetStyle } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export function AppTermsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Belongs on the content container. On the scroll view itself, the padding would not scroll with
  // the text.
  const content = useBottomInsetStyle(styles.terms);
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
        contentContainerStyle={content}
        tabIndex={0} // so that the arrow keys scroll it
      >
        <Markdown onLinkFailure={logFailure}>{localize('appTerms.terms')}</Markdown>
      </ScrollView>
    </>
  );
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.AppTermsScreen, failure));
