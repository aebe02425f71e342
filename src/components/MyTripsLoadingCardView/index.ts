export { MyTripsLoadingCardView } from './MyTripsLoadingCardView';
