export { BookingDetailsCard } from './BookingDetailsCard';
export { BookingDetailsLoadingCardView } from './BookingDetailsLoadingCardView';
