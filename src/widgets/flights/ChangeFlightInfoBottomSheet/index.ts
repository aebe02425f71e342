export { ChangeFlightInfoBottomSheet } from './ChangeFlightInfoBottomSheet';
