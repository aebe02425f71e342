export { PhoneDialer } from './PhoneDialer';
