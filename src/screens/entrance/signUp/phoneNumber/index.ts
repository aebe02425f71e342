export { SignUpPhoneNumberScreen } from './SignUpPhoneNumberScreen';
