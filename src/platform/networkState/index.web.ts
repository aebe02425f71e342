import { networkChanges, phone, type PhoneTraits } from '../phone.web';
import type { NetworkState } from '.';

const IS_ONLINE: Record<PhoneTraits['network'], boolean | undefined> = {
  online: true,
  offline: false,
  unknown: undefined,
};

export const networkState: NetworkState = {
  subscribe(listener) {
    listener(IS_ONLINE[phone.network]);
    return networkChanges.add(network => listener(IS_ONLINE[network]));
  },
  isOnline: async () => IS_ONLINE[phone.network],
};
