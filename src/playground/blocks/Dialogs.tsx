/*
 * Opens sample dialogs from a row of buttons. One state value names the open dialog, so opening
 * and closing are changes of that value, and two dialogs can't be mounted at once. The growing
 * sheet keeps its own state for the length of its content.
 */
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';

import {
  AppBottomSheet,
  Button,
  ExitFlowDialog,
  OfflineModal,
  PhoneNumberBottomSheet,
} from '@/components';
import { useTheme } from '@/theme';

import { Block } from '../Block';
import { getStyles } from '../styles';

type Dialog = 'exit' | 'offline' | 'phoneNumber' | 'growing';

export function Dialogs() {
  // Undefined means that no dialog is open.
  const [dialog, setDialog] = useState<Dialog>();
  // Accepting, cancelling and dismissing all end here, as the samples have no further effect.
  const close = () => setDialog(undefined);
  return (
    <Block title="Dialogs" isRow>
      <Button variant="tertiary" text="Exit Flow" onPress={() => setDialog('exit')} />
      <Button variant="tertiary" text="Offline" onPress={() => setDialog('offline')} />
      <Button variant="tertiary" text="Phone Number" onPress={() => setDialog('phoneNumber')} />
      <Button variant="tertiary" text="Growing Sheet" onPress={() => setDialog('growing')} />
      {dialog === 'exit' && <ExitFlowDialog onCancel={close} onAccept={close} />}
      {dialog === 'offline' && <OfflineModal onPrimaryButtonPress={close} />}
      {dialog === 'phoneNumber' && <PhoneNumberBottomSheet dismissModal={close} onPress={close} />}
      {dialog === 'growing' && <GrowingSheet onDismiss={close} />}
    </Block>
  );
}

/**
 * Switches its text between 2 and 100 lines while the sheet is open, which makes a sheet that
 * wraps its content change its height. Closing unmounts it, so it starts short again next time.
 */
function GrowingSheet({ onDismiss }: { onDismiss: () => void }) {
  const [isLong, setIsLong] = useState(false);
  const styles = getStyles(useTheme());
  return (
    <AppBottomSheet wrapContent title="Growing Sheet" onDismiss={onDismiss}>
      <ScrollView contentContainerStyle={styles.section}>
        <Button text={isLong ? 'Less' : 'More'} onPress={() => setIsLong(!isLong)} />
        <Text style={styles.messageBody}>{'One more line.\n'.repeat(isLong ? 100 : 2)}</Text>
      </ScrollView>
    </AppBottomSheet>
  );
}
