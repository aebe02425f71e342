export { PhoneNumberBottomSheet } from './PhoneNumberBottomSheet';
