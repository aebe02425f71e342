export { AccountTravelIdentificationScreen } from './AccountTravelIdentificationScreen';
