export { AvailableFlightCard } from './AvailableFlightCard';
export { ChangeFlightCardView } from './ChangeFlightCardView';
