export { SeatSelectionPassengerCard } from './SeatSelectionPassengerCard';
