export { useHeaderFocus } from './headerFocus';
export { useReturnedFocus } from './keyboardFocus';
export { OUT_OF_REACH } from './outOfReach';
export { Overlay } from './Overlay';
export { useFade, usePresence, useReadFirst, useSlideUp } from './presence';
export { WindowView } from './WindowView';
