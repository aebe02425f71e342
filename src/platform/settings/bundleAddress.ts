import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

/** Where the app's own code was loaded from. In development that is a server on the developer's machine. */
export const getBundleAddress = (): string =>
  TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants().scriptURL;
