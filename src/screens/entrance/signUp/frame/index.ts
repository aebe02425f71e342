export { SignUpFrame } from './SignUpFrame';
export { getStepStyles } from './styles';
export { SignUpModal, useSignUpFrame } from './useSignUpFrame';
