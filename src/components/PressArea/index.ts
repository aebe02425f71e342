export { withMinimumTouchArea } from './touchArea';
export { PressArea, type PressAreaProps } from './PressArea';
