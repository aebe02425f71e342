export { CarryOnBaggageScreen } from './CarryOnBaggageScreen';
