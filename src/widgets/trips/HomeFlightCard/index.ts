export type { CheckInNotOpenTime, HomeCardData } from './homeCardData';
export { HomeFlightCard } from './HomeFlightCard';
