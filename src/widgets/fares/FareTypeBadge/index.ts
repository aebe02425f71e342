export { FareTypeBadge } from './FareTypeBadge';
