export { ChangeFlightResultsScreen } from './ChangeFlightResultsScreen';
