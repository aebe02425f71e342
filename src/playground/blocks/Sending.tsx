import { useState } from 'react';

import { Button, useWrite } from '@/components';
import { getDefaultError } from '@/model/errors';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import type { Playground } from '../usePlaygroundScreen';

const WORK_MS = 1000;

/** Sends nothing, but takes its time and counts. */
export function Sending({ playground }: { playground: Playground }) {
  const { setCurrentModal, setError } = playground;
  const [sent, setSent] = useState(0);
  const write = useWrite(setCurrentModal, () => setError(getDefaultError()));

  const send = async () => {
    setSent(count => count + 1);
    await new Promise(resolve => setTimeout(resolve, WORK_MS));
  };
  const fail = async () => {
    await send();
    setCurrentModal(PlaygroundModal.BottomSheet);
    throw new Error('The playground wants to see an error.');
  };

  return (
    <Block title={`Sent: ${sent}`} isRow>
      <Button text="Send" onPress={() => write(PlaygroundModal.LoadingPage, send)} />
      <Button
        text="Send, Open a Sheet and Fail"
        onPress={() => write(PlaygroundModal.LoadingPage, fail)}
      />
    </Block>
  );
}
