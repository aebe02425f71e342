import { useEffect, useState } from 'react';

import { networkState } from '@/platform/networkState';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import { usePrevious } from '../common/usePrevious';

/** Waits until it is known whether there is a network. Right after launch, this is unknown. */
export const waitForNetworkState = () => waitForNetworkMatching(isKnown);

export function useConnectivity() {
  /** Undefined while it is unknown. */
  const [isNetworkConnected, setIsNetworkConnected] = useState<boolean>();
  useEffect(() => networkState.subscribe(setIsNetworkConnected), []);
  const lastKnown = usePrevious(isNetworkConnected, isKnown);
  return {
    isNetworkConnected,
    isNetworkRestored: isNetworkConnected === true && lastKnown === false,
  };
}

const isKnown = (isConnected: boolean | undefined) => isConnected !== undefined;
