export { SeatSelectionScreen } from './SeatSelectionScreen';
