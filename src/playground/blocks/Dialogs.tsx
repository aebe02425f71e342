import { useState } from 'react';

import { Button, ExitFlowDialog, OfflineModal, PhoneNumberBottomSheet } from '@/components';

import { Block } from '../Block';

type Dialog = 'exit' | 'offline' | 'phoneNumber';

export function Dialogs() {
  const [dialog, setDialog] = useState<Dialog>();
  const close = () => setDialog(undefined);
  return (
    <Block title="Dialogs" isRow>
      <Button variant="tertiary" text="Exit Flow" onPress={() => setDialog('exit')} />
      <Button variant="tertiary" text="Offline" onPress={() => setDialog('offline')} />
      <Button variant="tertiary" text="Phone Number" onPress={() => setDialog('phoneNumber')} />
      {dialog === 'exit' && <ExitFlowDialog onCancel={close} onAccept={close} />}
      {dialog === 'offline' && <OfflineModal onPrimaryButtonPress={close} />}
      {dialog === 'phoneNumber' && <PhoneNumberBottomSheet dismissModal={close} onPress={close} />}
    </Block>
  );
}
