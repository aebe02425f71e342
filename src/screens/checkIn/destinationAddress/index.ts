export { CheckInDestinationAddressScreen } from './CheckInDestinationAddressScreen';
