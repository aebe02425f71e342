export { PressArea, type PressAreaProps } from './PressArea';
export { withMinimumTouchArea } from './touchArea';
