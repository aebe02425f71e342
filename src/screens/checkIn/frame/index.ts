export { CheckInFrame } from './CheckInFrame';
export { StepFooter } from './StepFooter';
export { TransborderNotice } from './TransborderNotice';
export { FrameModal, useCheckInFrame } from './useCheckInFrame';
export { getStepStyles } from './stepStyles';
