export { DropdownAmenities } from './DropdownAmenities';
