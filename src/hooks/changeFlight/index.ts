export { changeFlights } from './changeFlights';
export { openChangeFlight } from './openChangeFlight';
export { openSelectedFlights } from './openSelectedFlights';
