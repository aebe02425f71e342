import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

import { links } from '../links';

/** Android's wallet takes a pass by link, the one of iOS a pass file in Base64. */
export type WalletPass = { saveLink: string } | { passFile: string };

export interface Wallet {
  canAddPasses(): Promise<boolean>;
  /** Shows the pass with the wallet's own question whether to keep it. */
  add(pass: WalletPass): Promise<void>;
}

export const wallet: Wallet = {
  async canAddPasses() {
    // The page behind a save link also serves a phone that has no wallet app yet.
    return Platform.OS === 'ios' ? passKit().canAddPasses() : true;
  },
  add: pass =>
    'saveLink' in pass ? links.openOutside(pass.saveLink) : passKit().addPass(pass.passFile),
};

/** PassKitModule.swift */
const passKit = () => requireNativeModule<Pick<Wallet, 'canAddPasses'> & PassKit>('PassKitModule');

interface PassKit {
  addPass(passFile: string): Promise<void>;
}
