import { ScrollView, Text, View } from 'react-native';

import { AppBottomSheet, InlineLink, Markdown } from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';
import { noop } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** The general rules for changing flights. Pressing the first rule calls the airline. */
export function ChangeFlightInfoBottomSheet({ onDismiss }: { onDismiss: () => void }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <AppBottomSheet wrapContent title={localize('changeFlight.info.title')} onDismiss={onDismiss}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.points}>
        <View style={styles.point}>
          <Text aria-hidden style={styles.text}>
            •
          </Text>
          <InlineLink
            label={localize('changeFlight.info.content.line.one.accessibilityLabel')}
            onPress={dialCallCentre}
            style={[styles.text, styles.callCentre]}
          >
            {localize('changeFlight.info.content.line.one')}
            <Text style={styles.phoneNumber}>{localize('changeFlight.info.content.line.two')}</Text>
          </InlineLink>
        </View>
        <Markdown styles={{ body: styles.text, blocks: styles.rules }} onLinkFailure={noop}>
          {localize('changeFlight.info.content')}
        </Markdown>
      </ScrollView>
    </AppBottomSheet>
  );
}
