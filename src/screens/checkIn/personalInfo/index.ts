export { CheckInPersonalInfoScreen } from './CheckInPersonalInfoScreen';
