/*
 * Shows the settings page: a switch for notifications, two blocks of text on currency and
 * language, and a save button in a footer below the scrolling part. `useSettingsScreen` holds the
 * state. Pressing the switch only changes the choice on the page; nothing is stored until the save
 * button is pressed, and that button is enabled only while the switch differs from what is known
 * to be saved.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AppBar,
  Button,
  LoadingPage,
  Modals,
  SettingsModule,
  ShadowView,
  Title,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { Shadows, useTheme } from '@/theme';

import { SettingsModal } from './settingsModal';
import { getStyles } from './styles';
import { useSettingsScreen } from './useSettingsScreen';

export function SettingsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The footer's bottom padding is the larger of this inset and 20. With an inset of 34 it is 34,
  // and with 0 it is 20, so the button doesn't touch the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  const screen = useSettingsScreen();
  useScreenLog(NavigationIdentifier.SettingsScreen);
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant="BackClose"
        rightIcons={null}
        backgroundColor={styles.screen.backgroundColor}
      >
        <Title title={localize('settings.title')} centered />
      </AppBar>
      <ScrollView style={styles.page} contentContainerStyle={styles.modules}>
        <SettingsModule
          title={localize('settings.notifications.label')}
          body={localize('settings.notifications.body')}
          hasSwitch
          toggleValue={screen.notificationToggle}
          onToggleChange={screen.notificationToggleSwitch}
        />
        <SettingsModule
          title={localize('settings.currency.label')}
          body={localize('settings.currency.body')}
        />
        <SettingsModule
          title={localize('settings.language.label')}
          body={localize('settings.language.body')}
        />
      </ScrollView>
      <ShadowView
        shadow={Shadows.elevation5}
        style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}
      >
        <Button
          text={localize('settings.ctaButton')}
          enabled={screen.isSaveEnabled}
          onPress={screen.saveSettings}
        />
      </ShadowView>
      <Modals
        modals={{
          // Covers the time of the save. Errors don't need an entry here, because they are passed
          // to `Modals` separately.
          [SettingsModal.Loading]: () => <LoadingPage title={localize('settings.loading')} />,
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={screen.onErrorClose}
      />
    </View>
  );
}
