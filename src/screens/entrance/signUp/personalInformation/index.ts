export { SignUpPersonalInformationScreen } from './SignUpPersonalInformationScreen';
