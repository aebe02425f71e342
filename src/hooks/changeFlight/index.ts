export { openChangeFlight } from './openChangeFlight';
