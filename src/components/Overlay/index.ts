export { Overlay } from './Overlay';
export { usePresence, useReadFirst } from './presence';
export { WindowView } from './WindowView';
