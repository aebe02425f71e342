export { RetrieveBookingModal } from './retrieveBookingModal';
export { RetrieveBookingScreen } from './RetrieveBookingScreen';
