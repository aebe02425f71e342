export { CheckInFrame } from './CheckInFrame';
export { StepFooter } from './StepFooter';
export { TransborderMessage } from './TransborderMessage';
export { CheckInModal, useCheckInFrame } from './useCheckInFrame';
export { getStepStyles } from './stepStyles';
