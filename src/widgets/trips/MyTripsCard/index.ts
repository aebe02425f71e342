export { MyTripsCard } from './MyTripsCard';
export type { MyTripsCardData } from './myTripsCardData';
