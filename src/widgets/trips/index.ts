export { CardBoundary } from './CardBoundary';
export { DropdownAmenities } from './DropdownAmenities';
export { FlightDetails } from './FlightDetails';
export { type CheckInNotOpenTime, type HomeCardData, HomeFlightCard } from './HomeFlightCard';
export { HomeQuickActions } from './HomeQuickActions';
export { MyTripsCard, type MyTripsCardData } from './MyTripsCard';
export { MyTripsLoadingCardView } from './MyTripsLoadingCardView';
export { StatusBadge } from './StatusBadge';
export { TravelAdvisoryBanner } from './TravelAdvisoryBanner';
