import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

/** The address from which the app's code was loaded. In development, this is a server on the developer's machine. */
export const getBundleAddress = (): string =>
  TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants().scriptURL;
