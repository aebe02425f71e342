export { useHeaderFocus } from './headerFocus';
export { useRestoreFocus } from './keyboardFocus';
export { INERT_PROPS } from './inertProps';
export { Overlay } from './Overlay';
export { useFade, usePresence, useScreenReaderFocus, useSlideUp } from './presence';
export { WindowView } from './WindowView';
