import type { RefObject } from 'react';
import type { View } from 'react-native';

/** In the browser, the keyboard's focus goes into the overlay that has come to the front. */
export function useHeldFocus(_frame: RefObject<View | null>, _isReachable: boolean) {}

/** In the browser, the focus is back where it was once nothing covers the page any more. */
export function useReturnedFocus(_isCovered: boolean) {}
