export { pauseToRead } from './pauseToRead';
export { ExtrasModal, useExtrasFrame } from './useExtrasFrame';
export { useHeaderFocus } from './useHeaderFocus';
