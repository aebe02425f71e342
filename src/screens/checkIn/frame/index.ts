export { CheckInFrame } from './CheckInFrame';
export { StepFooter } from './StepFooter';
export { TransborderNotice } from './TransborderNotice';
export { useCheckedField } from './useCheckedField';
export { FrameModal, useCheckInFrame } from './useCheckInFrame';
export { getStepStyles } from './stepStyles';
