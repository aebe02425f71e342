export { ChangeFlightScreen } from './ChangeFlightScreen';
