export { SignUpCreateAccountScreen } from './SignUpCreateAccountScreen';
