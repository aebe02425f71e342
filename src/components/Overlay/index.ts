export { useHeaderFocus } from './headerFocus';
export { INERT_PROPS } from './inertProps';
export { useRestoreFocus } from './keyboardFocus';
export { Overlay } from './Overlay';
export { useFade, usePresence, useScreenReaderFocus, useSlideUp } from './presence';
export { WindowView } from './WindowView';
