export { DropdownPicker } from './DropdownPicker';
