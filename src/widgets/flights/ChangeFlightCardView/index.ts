export { YourFareCardView } from './YourFareCardView';
export { ChangeFlightCardView } from './ChangeFlightCardView';
