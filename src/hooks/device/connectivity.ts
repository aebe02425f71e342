import { useEffect, useState } from 'react';

import { networkState } from '@/platform/networkState';

import { usePrevious } from '../common/usePrevious';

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
