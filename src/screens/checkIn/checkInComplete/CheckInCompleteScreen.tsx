import { ScrollView, Text, View } from 'react-native';

import { Picture } from '@/assets';
import {
  AppBar,
  Button,
  InfoMessageView,
  Title,
  useBottomInsetStyle,
  useHeaderFocus,
} from '@/components';
import { exitCheckIn } from '@/domain/checkIn';
import { useScreenLog } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Shown after a check-in if some passengers have to get their boarding pass from an agent. */
export function CheckInCompleteScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const content = useBottomInsetStyle(styles.content);
  const { blockSsr, basicFare } = useRouteParams(NavigationIdentifier.CheckInCompleteScreen);
  useScreenLog(NavigationIdentifier.CheckInCompleteScreen);
  const header = useHeaderFocus();
  const leave = () => exitCheckIn();
  return (
    <View style={styles.page}>
      <AppBar iconVariant="NoIcons" onBackKey={leave}>
        <Title ref={header} title={localize('checkInComplete.title')} />
      </AppBar>
      <ScrollView contentContainerStyle={content}>
        <InfoMessageView type="Success" title={localize('checkInComplete.banner')} />
        <Picture name="boarding_desk" style={styles.desk} />
        <SentToAgent names={blockSsr} reason="checkInComplete.blockSsr" />
        <SentToAgent names={basicFare} reason="checkInComplete.basicFare" />
        <Button variant="tertiary" text={localize('checkInComplete.cta')} onPress={leave} />
      </ScrollView>
    </View>
  );
}

function SentToAgent({ names, reason }: { names: readonly string[]; reason: TextKey }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  if (names.length === 0) return null;
  return (
    <View style={styles.passengers}>
      <Text style={styles.names}>{names.join(', ')}</Text>
      <Text style={styles.message}>{localize(reason)}</Text>
    </View>
  );
}
