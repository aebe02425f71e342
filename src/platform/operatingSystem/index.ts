import { Platform } from 'react-native';

/** The two systems that the app is made for. The browser build simulates one of them, Android by default. */
export type OperatingSystem = 'android' | 'ios';

export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';
