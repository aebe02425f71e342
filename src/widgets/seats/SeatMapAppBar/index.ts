export { SeatMapAppBar } from './SeatMapAppBar';
