export { BookingDetailsScreen } from './BookingDetailsScreen';
