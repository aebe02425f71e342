export { CheckInContactInfoScreen } from './CheckInContactInfoScreen';
