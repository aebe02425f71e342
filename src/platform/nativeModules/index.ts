import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

/**
 * Throws if the build lacks `HttpClientModule` or `PrivateDataModule`, which are in `platform/native`. Without them, the app would
 * seem to work, but could charge a card twice, or leave passport data in backups.
 */
export const requireNativeModules = (): void =>
  void requireNativeModule(Platform.OS === 'ios' ? 'PrivateDataModule' : 'HttpClientModule');
