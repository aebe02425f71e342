export { SeatSelectionSheet } from './SeatSelectionSheet';
