import { useEffect, useState } from 'react';

import { networkState } from '@/platform/networkState';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import { usePrevious } from '../common/usePrevious';

/** Waits for the phone, which at its start does not know yet whether there is a network. */
export const waitForNetworkState = () => waitForNetworkMatching(isKnown);

export function useConnectivity() {
  /** Undefined: not known. */
  const [isNetworkConnected, setIsNetworkConnected] = useState<boolean>();
  useEffect(() => networkState.subscribe(setIsNetworkConnected), []);
  const lastKnown = usePrevious(isNetworkConnected, isKnown);
  return {
    isNetworkConnected,
    isNetworkRestored: isNetworkConnected === true && lastKnown === false,
  };
}

const isKnown = (isConnected: boolean | undefined) => isConnected !== undefined;
