export { withFingertipArea } from './fingertip';
export { PressArea, type PressAreaProps } from './PressArea';
