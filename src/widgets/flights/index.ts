export { ChangeFlightCardView } from './ChangeFlightCardView';
export { ChangeFlightInfoBottomSheet } from './ChangeFlightInfoBottomSheet';
export { type AdvisoryInfo, ChangeFlightSectionView } from './ChangeFlightSectionView';
export {
  type FlightStatusCardModel,
  FlightStatusCardView,
  FlightStatusThroughCardView,
} from './FlightStatusCardView';
export { FlightStatusLoading } from './FlightStatusLoading';
export { FlightStatusLoadingCardView } from './FlightStatusLoadingCardView';
export { FlightStatusSingleCardView } from './FlightStatusSingleCardView';
export { LowFareCalendar } from './LowFareCalendar';
