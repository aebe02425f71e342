export { PhoneNumberInput } from './PhoneNumberInput';
