export { HEADER_DELAY_MS } from './headerDelay';
export { pauseToRead } from './pauseToRead';
export { type ExtrasFrame, ExtrasModal, useExtrasFrame } from './useExtrasFrame';
