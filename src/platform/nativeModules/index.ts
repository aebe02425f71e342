import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

/**
 * Throws if an Android build lacks `HttpClientModule`, or an iPhone build `PrivateDataModule`. Both are in `platform/native`.
 * Without them, the app would seem to work, but one press could charge a card twice, or passport data could get into backups.
 */
export const requireNativeModules = (): void =>
  void requireNativeModule(Platform.OS === 'ios' ? 'PrivateDataModule' : 'HttpClientModule');
