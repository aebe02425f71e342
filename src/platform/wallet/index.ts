import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

import { links } from '../links';

/** Android's wallet needs a link to the pass. The wallet of iPhones needs a pass file in Base64. */
export type WalletPass = { saveLink: string } | { passFile: string };

export interface Wallet {
  canAddPasses(): Promise<boolean>;
  /** Shows the pass in the wallet, where the traveller decides whether to keep it. */
  add(pass: WalletPass): Promise<void>;
}

export const wallet: Wallet = {
  async canAddPasses() {
    // On Android, the save link opens a web page, which also works if the wallet app is not installed.
    return Platform.OS !== 'ios' || getPassKitModule().canAddPasses();
  },
  add: pass =>
    'saveLink' in pass
      ? links.openOutside(pass.saveLink)
      : getPassKitModule().addPass(pass.passFile),
};

interface PassKitModule {
  canAddPasses(): Promise<boolean>;
  addPass(passFile: string): Promise<void>;
}

/** Our own native module, in `platform/native`. */
const getPassKitModule = () => requireNativeModule<PassKitModule>('PassKitModule');
