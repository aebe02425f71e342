export { DropdownSeatMap } from './DropdownSeatMap';
export { SeatMapAppBar } from './SeatMapAppBar';
export { SeatMapButton } from './SeatMapButton';
export { SeatSelectionPassengerCard } from './SeatSelectionPassengerCard';
export { SeatSelectionSheet } from './SeatSelectionSheet';
