export { AirportSelectionScreen } from './AirportSelectionScreen';
