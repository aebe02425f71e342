export { FlightUnavailableDialog } from './FlightUnavailableDialog';
