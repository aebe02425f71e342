/*
 * Shows how a loading modal, a bottom sheet and an error interact around asynchronous work.
 */
import { useState } from 'react';

import { AppBottomSheet, Button, LoadingPage, Modals, useRunWithLoading } from '@/components';
import { type ApiError, getDefaultError } from '@/model/errors';

import { Block } from '../Block';

type SendingModal = 'loading' | 'sheet';

/**
 * In milliseconds, so each simulated request waits three seconds.
 */
const WORK_MS = 3000;

/** Simulates requests. They take some seconds, and are counted. */
export function Sending() {
  const [currentModal, setModal] = useState<SendingModal | null>(null);
  const [error, setError] = useState<ApiError>();
  const [sent, setSent] = useState(0);
  // Gets the modal setter and an error callback, which stores the default error rather than the
  // one thrown below.
  const runWithLoading = useRunWithLoading(setModal, () => setError(getDefaultError()));

  const send = async () => {
    // Counts before the wait, so the title rises at once, and for failing requests too. The
    // updater form keeps the count right when several calls overlap.
    setSent(count => count + 1);
    await new Promise(resolve => setTimeout(resolve, WORK_MS));
  };
  const fail = async () => {
    await send();
    // Replaces the loading modal with the sheet before the error is thrown, so the sheet is
    // requested while the run is still in progress.
    setModal('sheet');
    throw new Error('The playground wants to see an error.');
  };

  return (
    <Block title={`Sent: ${sent}`} isRow>
      <Button text="Send" onPress={() => runWithLoading('loading', send)} />
      <Button text="Send, Open a Sheet and Fail" onPress={() => runWithLoading('loading', fail)} />
      <Modals
        modals={{
          loading: () => <LoadingPage title="Sending..." />,
          sheet: () => <AppBottomSheet title="Bottom Sheet" onDismiss={() => setModal(null)} />,
        }}
        currentModal={currentModal}
        error={error}
        onErrorClose={() => setError(undefined)}
      />
    </Block>
  );
}
