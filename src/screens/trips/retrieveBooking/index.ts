export { RetrieveBookingScreen } from './RetrieveBookingScreen';
