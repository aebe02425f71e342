export { CheckedBaggageScreen } from './CheckedBaggageScreen';
