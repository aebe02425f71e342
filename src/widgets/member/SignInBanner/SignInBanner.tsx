/*
 * Invites the traveller to sign in, in one of two layouts built from the same texts and button.
 * `hasBookings` picks a coloured panel with a seasonal mascot, or else a plain gradient without a
 * picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';

import { Picture } from '@/assets';
import { Button, getSeasonPictureSuffix, HeadingText, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { getStyles } from './styles';

interface SignInBannerProps {
  /** Whether there are flight cards above the banner. */
  hasBookings: boolean;
  /**
   * Called by the button only; the rest of the banner does not react to a press.
   */
  onPress: () => void;
}

export function SignInBanner({ hasBookings, onPress }: SignInBannerProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Created before the layout is chosen, so both variants show the same wording and a change here
  // affects both.
  const texts = (
    <>
      <HeadingText
        headingLevel="h2"
        title={localize('home.signInModule.title')}
        style={styles.title}
      />
      <Text style={styles.description}>{localize('home.signInModule.description')}</Text>
    </>
  );
  const button = (
    <Button
      variant="secondary"
      size="small"
      text={localize('signIn.signInCta')}
      onPress={onPress}
      style={styles.button}
    />
  );
  // The panel stacks the button under the texts to leave room for the mascot, whereas the plain
  // banner puts the button beside them.
  return hasBookings ? (
    <View style={styles.panel}>
      <TextColumn width={150}>
        {texts}
        <View style={styles.buttonBelow}>{button}</View>
      </TextColumn>
      <Picture name={`mr_brevan_signin_${getSeasonPictureSuffix()}`} style={styles.mascot} />
    </View>
  ) : (
    <LinearGradient colors={[ColorPalette.white, ColorPalette.darkBlue50]} style={styles.plain}>
      <TextColumn width={180}>{texts}</TextColumn>
      {button}
    </LinearGradient>
  );
}
