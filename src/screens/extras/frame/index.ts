export { HEADER_DELAY_MS } from './headerDelay';
export { pauseToRead } from './pauseToRead';
export { ExtrasModal, useExtrasFrame } from './useExtrasFrame';
