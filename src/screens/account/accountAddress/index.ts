export { AccountAddressScreen } from './AccountAddressScreen';
