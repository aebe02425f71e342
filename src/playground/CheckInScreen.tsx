/*
 * Draws a title bar and a scrolling list of buttons, each of which opens one page through
 * `openScreen`. The screen keeps no state of its own and loads nothing.
 */
import { ScrollView, Text, View } from 'react-native';

import { AppBar, Button, Title } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { PaymentFlowType } from '@/model/enumerations';
import { NavigationIdentifier, openScreen } from '@/state';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Opens single pages of a check-in, without a booking. */
export function CheckInScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // This is the identifier by which the button "Open Check In Flow" in `Actions` opens the screen,
  // so the log and the navigation use the same name.
  useScreenLog(NavigationIdentifier.CheckInScreen);
  // The payment page is told only that it belongs to a check-in, and the baggage page gets no
  // parameters. To offer another page, add a button to this list.
  return (
    <View style={styles.container}>
      <AppBar iconVariant="BackClose" rightIcons={null}>
        <Title title="Check In" />
      </AppBar>
      <ScrollView contentContainerStyle={styles.links}>
        <Text style={styles.linksTitle}>Temporary links:</Text>
        <Button
          text="Step 6 : Payment - Review"
          onPress={() =>
            openScreen(NavigationIdentifier.PaymentReviewScreen, {
              flowType: PaymentFlowType.CheckIn,
            })
          }
        />
        <Button
          text={localize('baggageGuidelines.title')}
          onPress={() => openScreen(NavigationIdentifier.BaggageGuidelinesScreen)}
        />
      </ScrollView>
    </View>
  );
}
