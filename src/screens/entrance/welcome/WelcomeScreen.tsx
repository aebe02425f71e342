/*
 * Fills the launch with an animation and moves on when it ends. Travellers who have seen Home get
 * the welcome-back animation, others the first-launch one at the bottom of the screen. Both report
 * their end to navigateAfterAnimation from useWelcomeScreen, which picks the next screen. The
 * greeting is drawn after the animation and so lies over it.
 */
import { Text, useWindowDimensions, View } from 'react-native';

import { FirstLaunchAnimation, WelcomeBackAnimation } from '@/assets';
import { ScreenStatusBar, usePageTitle } from '@/components';
import { useLocalization } from '@/localization';
import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { getStyles } from './styles';
import { useWelcomeScreen } from './useWelcomeScreen';

export function WelcomeScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { width } = useWindowDimensions();
  const { hasSeenHomepage, firstName, navigateAfterAnimation } = useWelcomeScreen();
  usePageTitle(localize('flights.carrierCodeQB'));
  // The greeting is cut off after one line in English, while other languages may use two.
  const isEnglish = getLocale().languageCode === LanguageCode.EN;
  return (
    <View style={styles.screen}>
      <ScreenStatusBar mode="dark" />
      {hasSeenHomepage ? (
        <WelcomeBackAnimation width={width} onEnd={navigateAfterAnimation} />
      ) : (
        <View style={styles.street}>
          <FirstLaunchAnimation width={width} onEnd={navigateAfterAnimation} />
        </View>
      )}
      {firstName && (
        <View style={styles.greeting}>
          <Text numberOfLines={isEnglish ? 1 : 2} style={styles.greetingText}>
            {localize('welcomePage.welcomeBack', { name: firstName })}
          </Text>
        </View>
      )}
    </View>
  );
}
