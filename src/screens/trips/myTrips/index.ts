export { MyTripsModal } from './myTripsModal';
export { MyTripsScreen } from './MyTripsScreen';
