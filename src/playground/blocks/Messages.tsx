/*
 * Collects samples of components that inform the user: messages, banners, a toast, a dialer,
 * links, settings and an empty state. Most of them are static. The toast, the links and the
 * settings switch hold a small local state to show their reaction, and the online banner opens a
 * playground modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Button,
  EmptyState,
  InfoMessageView,
  Markdown,
  NetworkConnectionBanner,
  PhoneDialer,
  SettingsModule,
  TextWithLinks,
  Toast,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import { getStyles } from '../styles';
import { openModal } from '../usePlaygroundScreen';

/**
 * One body text serves all types, so the cards differ in type and title. The last one has no
 * title.
 */
export function Messages() {
  const body = 'This tells more about it. It takes up to two lines on most phones.';
  return (
    <Block title="Message Component">
      <InfoMessageView type="General" title="This is a general message title" body={body} />
      <InfoMessageView type="Success" title="This is a success message title" body={body} />
      <InfoMessageView type="Error" title="This is an error message title" body={body} />
      <InfoMessageView type="Help" title="This is help message title" body={body} />
      <InfoMessageView type="General" body="This is a general message without a title message" />
    </Block>
  );
}

/**
 * Only the online banner gets a press handler, which requests the loading page.
 */
export function Banners() {
  return (
    <Block>
      <NetworkConnectionBanner type="Offline" />
      <NetworkConnectionBanner
        type="Online"
        onPress={() => openModal(PlaygroundModal.LoadingPage)}
      />
    </Block>
  );
}

/**
 * The toast is mounted on demand and reports back through `onClose`. Without resetting the state
 * there, the button could not show it a second time.
 */
export function ToastSample() {
  const [isShown, setIsShown] = useState(false);
  return (
    <Block>
      <View style={styles.stage}>
        <Button text="Show toast" onPress={() => setIsShown(true)} />
        {isShown && <Toast message="This is a test toast" onClose={() => setIsShown(false)} />}
      </View>
    </Block>
  );
}

/**
 * Number and label come from the localized texts, so they follow the language.
 */
export function PhoneDialerSample() {
  const { localize } = useLocalization();
  return (
    <Block title="Phone Dialer" isRow>
      <PhoneDialer
        phoneNumber={localize('dialer.modal.callCentreNumber')}
        label={localize('dialer.modal.callCentre')}
      />
    </Block>
  );
}

export function Links() {
  const { localize } = useLocalization();
  const [pressed, setPressed] = useState('none');
  const { typography } = useTheme();
  // Builds a pressable piece of text whose action puts its own wording into the block title. Items
  // without an action are the plain text in between, and they carry the spaces around the links.
  const link = (text: string) => ({ text, action: () => setPressed(text) });
  return (
    <Block title={`Text With Links : ${pressed}`} look="white">
      <TextWithLinks
        textStyle={getStyles(useTheme()).messageBody}
        linkStyle={typography.hyperlinkLargeText}
        items={[
          { text: 'Read the ' },
          link('conditions of carriage'),
          { text: ' and the ' },
          link('fare rules'),
          { text: ' first.' },
        ]}
      />
      <Markdown onLinkFailure={console.error}>
        {localize('travelCreditInformation.content')}
      </Markdown>
    </Block>
  );
}

/**
 * The switch is controlled: it shows `isOn`, and a toggle takes effect through `setIsOn`. The
 * second module has no switch.
 */
export function SettingsSample() {
  const [isOn, setIsOn] = useState(true);
  return (
    <Block title="Settings" look="white">
      <SettingsModule
        title="Push notifications"
        body="We tell you about check-in, delays and changes."
        hasSwitch
        toggleValue={isOn}
        onToggleChange={setIsOn}
      />
      <SettingsModule title="Language" body="The app speaks the language of your phone." />
    </Block>
  );
}

export function EmptyStateSample() {
  return (
    <Block title="Empty State" look="white">
      <EmptyState
        imageSource="mr_brevan_carrying_luggage"
        title="You have no upcoming trips"
        body="Sign in or search for a booking."
      />
    </Block>
  );
}

/**
 * Reserves a height of 120 for the stage, whether or not the toast is shown.
 */
const styles = StyleSheet.create({ stage: { minHeight: 120 } });
