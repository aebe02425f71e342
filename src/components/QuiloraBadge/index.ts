export { QuiloraBadge } from './QuiloraBadge';
export { getTierName } from './tier';
