import { Platform } from 'react-native';

/** The two phones that the app is made for. A browser passes for either, Android unless told otherwise. */
export type OperatingSystem = 'android' | 'ios';

export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';
