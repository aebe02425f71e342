/*
 * Takes the answer from `phone` and adds each pass to its list.
 */
import { phone } from '../phone.web';
import type { Wallet } from '.';

export const wallet: Wallet = {
  canAddPasses: async () => phone.hasWallet,
  async add(pass) {
    phone.walletPasses.push(pass);
  },
};
