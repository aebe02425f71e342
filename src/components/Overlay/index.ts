export { useHeaderFocus } from './headerFocus';
export { inertProps } from './inertProps';
export { useRestoreFocus } from './keyboardFocus';
export { Overlay } from './Overlay';
export { useFade, usePresence, useScreenReaderFocus, useSlideUp } from './presence';
export { WindowView } from './WindowView';
