export { withFingertipArea } from './fingertip';
export { lastPress } from './lastPress';
export { PressArea, type PressAreaProps } from './PressArea';
