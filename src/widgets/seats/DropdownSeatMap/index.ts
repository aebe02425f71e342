export { DropdownSeatMap } from './DropdownSeatMap';
