import type { RefObject } from 'react';
import type { View } from 'react-native';

/** In the browser, the keyboard's focus goes into a new overlay and afterwards back to where it was. */
export function useHeldFocus(_frame: RefObject<View | null>, _isHeld: boolean) {}
