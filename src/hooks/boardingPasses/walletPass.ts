import { walletEndpoints, type WalletPassRequest } from '@/services/airline';

import { read } from '../common/requests';

/** The link that saves a boarding pass to the phone's wallet. */
export const getGoogleWalletPass = (request: WalletPassRequest): Promise<string> =>
  read(walletEndpoints.getGooglePass, request);

/** A boarding pass for the phone's wallet, as a file in Base64. */
export const getAppleWalletPass = (request: WalletPassRequest): Promise<string> =>
  read(walletEndpoints.getApplePass, request);
