export { useHeaderFocus } from './headerFocus';
export { inertProps } from './inertProps';
export { useRestoreFocus } from './keyboardFocus';
export { OVERLAY_EXIT_MS } from './layer';
export { Overlay } from './Overlay';
export { useFade, usePresence, useScreenReaderFocus, useSlideUp } from './presence';
export { WindowView } from './WindowView';
