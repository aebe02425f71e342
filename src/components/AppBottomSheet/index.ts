export { AppBottomSheet } from './AppBottomSheet';
