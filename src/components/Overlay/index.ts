export { Overlay } from './Overlay';
export { usePresence } from './OverlayFrame';
export { WindowView } from './WindowView';
