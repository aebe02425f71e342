export { PickerSheet } from './PickerSheet';
