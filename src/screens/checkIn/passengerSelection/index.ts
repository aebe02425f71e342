export { CheckInPassengerSelectionScreen } from './CheckInPassengerSelectionScreen';
