export { Overlay } from './Overlay';
export { usePresence, useReadFirst, useSlideUp } from './presence';
export { WindowView } from './WindowView';
