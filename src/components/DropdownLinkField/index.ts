export { DropdownLinkField } from './DropdownLinkField';
