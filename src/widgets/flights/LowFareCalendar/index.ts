export { LowFareCalendar } from './LowFareCalendar';
