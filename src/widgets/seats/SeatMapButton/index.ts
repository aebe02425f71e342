export { SeatMapButton } from './SeatMapButton';
