import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface ExceptionsManager extends TurboModule {
  reportException(exception: {
    message: string;
    originalMessage: null;
    name: null;
    componentStack: null;
    stack: [];
    id: number;
    isFatal: boolean;
  }): void;
}

/** Ends the app, as a fault in its native code would. A development build shows the message instead. */
export const nativeCrash = (message = ''): void =>
  TurboModuleRegistry.getEnforcing<ExceptionsManager>('ExceptionsManager').reportException({
    message,
    originalMessage: null,
    name: null,
    componentStack: null,
    stack: [],
    id: 0,
    isFatal: true,
  });
