export { BaggageGuidelinesScreen } from './BaggageGuidelinesScreen';
