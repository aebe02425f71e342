export { CheckInPassportInfoScreen } from './CheckInPassportInfoScreen';
